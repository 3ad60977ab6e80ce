using Sounds = Corvanta.Games.Runners.JumpRun.GMJumpAudioDB.NAME;

namespace Corvanta.Games.Runners.JumpRun;

/// <summary>A hen takes a new colour, and looks for eggs like her.</summary>
[Scene("Farm Jump"), NeedsLesson]
public sealed class FarmJump() : WishRun(Farmyard.Look, new EvenPlan(hasHurdles: false), each: 3, Colour.Marigold)
{
    // Back from the egg, so that both are to be seen.
    static readonly Vector2 step = new(0.6f, 0);

    static readonly (string Feathers, Vector2 Place)[] choir =
    [
        ("blue", new Vector2(-2.6f, 0.2f)),
        ("red", new Vector2(2.8f, 0.2f)),
        ("pink", new Vector2(5.2f, 0.35f)),
    ];

    // In front of the hens there is room for so many chicks.
    const int MostChicks = 8;
    const float ChickSize = 0.76f;
    const float BetweenChicks = 1.5f;
    const float InFrontOfHens = -0.75f;

    readonly List<Chick> chicks = [];

    // Dark eggs look much alike. Rather than beside one of those, a colour comes beside one that is asked for later.
    private protected override IReadOnlyList<Item> Others
    {
        get
        {
            if (base.Others is [])
                return [];
            List<Item> told = [.. base.Others.Where(IsDistinct)];
            return told is [] ? [.. Lesson.Wanted.Where(IsDistinct)] : told;

            bool IsDistinct(Item other) => Hen.AreDistinct(Land.TintOf(other), Land.TintOf(Wanted));
        }
    }

    // With her nest behind her.
    private protected override Story Appear()
    {
        Runner.Object.Position -= new Vector3(Course.Beyond, 0);
        Runner.Run();
        Sounds.RunningChicken.Play();
        BringCart(1.3f);
        yield return Runner.MoveTo(Runner.Home, 1.3f).Eased(Ease.OutSine);
        Sounds.RunningChicken.Stop();
        Runner.Stand();
    }

    // Her feathers turn before her words are over.
    private protected override Story Wish()
    {
        Runner.Paper.Wear(Hen.LookOf(Land.TintOf(Wanted)));
        return base.Wish();
    }

    // Feathers and egg, one beside the other.
    private protected override Story Explain(Token token)
    {
        yield return Say(Sounds.WrongButton);
        Sounds.ChickenToCenter.Play();
        yield return Runner.MoveTo(Runner.Home - step, 0.4f);
        Sounds.highlightanimation.Play();
        Runner.Play("beckon");
        yield return Wait.For(base.Explain(token));
        Sounds.FarmEggScaffoldingMove.Play();
        yield return Say(Sounds.Distractor1);
        token.GiveWay();
        yield return token.Say();
        Sounds.highlightanimation.Stop();
        Sounds.MoveChickenToOriginal.Play();
        yield return Runner.MoveTo(Runner.Home, 0.4f);
    }

    // All hens come home, and while they sing, the eggs hatch.
    private protected override Story Celebrate()
    {
        yield return Wait.For(ComeForward());
        Sounds.Transition.Play();
        Runner.Paper.Wear(Hen.Golden);
        var barn = Put(
            "Barn",
            new SpriteRenderer(Farmyard.Look.Barn) { Order = 4 },
            Course.Middle + new Vector2(14, 0.5f)
        );
        yield return barn.MoveTo(Course.Middle + new Vector2(0.6f, 0.5f), 1).Eased(Ease.OutBack);
        Say(Sounds.GM_End);
        Sounds.RunningChicken.Play();
        var hens = choir.Select(Call).ToArray();
        yield return Wait.Seconds(2);
        Sounds.RunningChicken.Stop();
        Sounds.ChickenVictory.Play();
        var song = Dance(hens);
        yield return Wait.For(Hatch());
        yield return song;
        yield return Encore.IsOver([Runner, .. chicks]);
    }

    // They tumble out of the cart, and open colour by colour.
    Story Hatch()
    {
        List<(Item Item, Chick Chick)> brood = [];
        List<Item> eggs = [.. Cart.Unload().Take(MostChicks)];
        foreach (var (i, item) in eggs.Index())
        {
            var place = new Vector2((i - (eggs.Count - 1) / 2f) * BetweenChicks, InFrontOfHens);
            var chick = Put($"Chick {item.Text}", new Chick(Land.TintOf(item)), Cart.Load.Object.Position.AsVector2());
            chick.Sized(ChickSize);
            chick.TurnBy(-360, 0.7f);
            chick.JumpTo(Course.Middle + place, 1.6f, 0.7f).Eased(Ease.Linear);
            Sounds.ObjectDroppingIntoBag.Play();
            brood.Add((item, chick));
            yield return Wait.Seconds(0.18f);
        }
        yield return Wait.Seconds(0.7f);
        foreach (var colour in brood.GroupBy(each => each.Item))
        {
            foreach (var (_, chick) in colour)
            {
                Sounds.FarmEggScaffoldingMove.Play();
                yield return chick.Hatch();
                chick.Object.Add(new Toy(() => AudioHandler.PlayAside(colour.Key.Audio)));
                chicks.Add(chick);
            }
            yield return Wait.Seconds(colour.Key.Audio.PlayCurriculum());
        }
    }

    Actor Call((string Feathers, Vector2 Place) one, int number)
    {
        var side = Math.Sign(one.Place.X);
        var hen = Put($"Hen {one.Feathers}", new Actor(Hen.Front), Course.Middle + new Vector2(side * 10, one.Place.Y));
        (hen.Order, hen.FacesLeft) = (Runner.Order + 1, side > 0);
        hen.Wear(one.Feathers).Sized(1.3f).Play("run");
        hen.Object.Add(new Toy(() => Sounds.Jiggle.Play()));
        hen.MoveTo(Course.Middle + one.Place, 1.2f).After(number * 0.2f).Then(() => hen.Play("idle"));
        return hen;
    }
}

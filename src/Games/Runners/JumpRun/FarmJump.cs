using Item = Corvanta.Dovodizudud.StandardCurriculumData;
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
        ("blue", new Vector2(-2.4f, -0.6f)),
        ("red", new Vector2(2.6f, -0.6f)),
        ("green", new Vector2(-4.6f, -0.15f)),
        ("pink", new Vector2(4.9f, -0.15f)),
    ];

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
        token.GiveWay();
        yield return token.Say();
        Sounds.highlightanimation.Stop();
        Sounds.MoveChickenToOriginal.Play();
        yield return Runner.MoveTo(Runner.Home, 0.4f);
    }

    // All hens come home, and sing.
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
        yield return Dance(hens);
    }

    Actor Call((string Feathers, Vector2 Place) one, int number)
    {
        var side = Math.Sign(one.Place.X);
        var hen = Put($"Hen {one.Feathers}", new Actor(Hen.Front), Course.Middle + new Vector2(side * 10, one.Place.Y));
        (hen.Order, hen.FacesLeft) = (Runner.Order + 1, side > 0);
        hen.Wear(one.Feathers).Sized(1.3f).Play("run");
        hen.MoveTo(Course.Middle + one.Place, 1.2f).After(number * 0.2f).Then(() => hen.Play("idle"));
        return hen;
    }
}

namespace Corvanta.Games.Empty;

/// <summary>
/// The game to copy: a sleepy bot is woken with a tap and given its hat. Copy this folder, give the namespace, the scene
/// and the sheet names of their own, and <c>./play --scene NAME</c> opens the copy.
/// </summary>
[Scene("_Empty")]
public sealed class EmptyGame : Storyboard
{
    const float HintAfter = 6;

    static readonly SoundClip tap = SoundClip.At("Effects/tap.ogg");
    static readonly SoundClip lift = SoundClip.At("Effects/drag.ogg");

    Actor pellix = null!;
    Actor bot = null!;
    Actor hand = null!;
    Draggable hat = null!;
    SoundSource effects = null!;

    protected override IEnumerable<Asset> Needs =>
        [Garden.Sheet, Pellix.Front, Bots.Front, PointingHand.Stick, tap, lift];

    protected override void Cast()
    {
        Put("scenery", new SpriteRenderer(Garden.Scenery), Garden.Corner);
        Hang("sun", Garden.Sun, Garden.SunHook);
        foreach (var hook in Garden.CloudHooks)
            Hang("cloud", Garden.Cloud, hook);
        Toy(Put("mushroom", new SpriteRenderer(Garden.Mushroom), Garden.Right).Object);
        pellix = Put("Pellix", new Actor(Pellix.Front) { Pace = 2.2f }, Garden.Wings);
        pellix.Object.LocalScale *= 1.5f;
        pellix.Voice = pellix.Object.Add(new SoundSource());
        bot = Put("bot", new Actor(Bots.Front).Wear("teal"), Garden.Middle);
        bot.Object.LocalScale *= 1.7f;
        bot.Object.Add(new Tappable { Tapped = { () => effects.Overlay(tap) } });
        hat = Put("hat", new SpriteRenderer(Bots.Front.Sheet["Bot.hat.party"]), Garden.OnMushroom)
            .Object.Add(new Draggable { Enabled = false });
        hat.Object.LocalScale = bot.Object.LocalScale;
        hat.PickedUp.Add(() => effects.Overlay(lift));
        hat.Missed.Add(() => Say("miss"));
        Put("frame", new SpriteRenderer(Garden.Frame), Garden.Corner);
        hand = Put("hand", new Actor(PointingHand.Stick) { HasShadow = false, Order = 2000 }, Garden.Below);
        effects = Put("effects", new SoundSource { Group = Mixer.Effects });
        Put(
            "music",
            new SoundSource(SoundClip.At("Music/game-tracing.ogg"))
            {
                Group = Mixer.Music,
                Loops = true,
                PlaysByItself = true,
            }
        );
    }

    protected override Story Play()
    {
        bot.Play("sleep");
        yield return pellix.WalkTo(Garden.Left);

        pellix.Play("point");
        Say("wake");
        yield return Wait.For(Ask(bot.Object.Need<Tappable>().Tap(), "wake-hint", bot, bot));
        effects.Overlay(SoundClip.At("Effects/bot-hello.ogg"));
        yield return bot.Play("wake");

        Say("hat");
        bot.LookAt(Garden.OnMushroom);
        yield return Wait.For(Ask(hat.DropOn(bot), "hat-hint", hat, bot));
        hat.Object.Destroy();
        bot.Wear("party").Gaze = default;
        effects.Overlay(SoundClip.At("Effects/costume.ogg"));

        Particles.Burst(ParticleKind.Confetti, bot.PlaceOf("hat"));
        yield return Wait.All(Say("praise"), pellix.Play("cheer"), bot.Play("cheer"));
        yield return Wait.All(Say("goodbye"), pellix.Play("wave"), bot.Play("wave"));
        Object.Add(Cue.End());
    }

    Playback Say(string line) => pellix.Voice!.Play(SoundClip.At($"Lines/empty-game-{line}-1.ogg"));

    /// <summary>Waits for the child, and every few seconds says again and shows what to do.</summary>
    Story Ask(Beat answer, string hint, Component from, Component to)
    {
        while (true)
        {
            yield return Wait.Any(answer, Wait.Seconds(HintAfter));
            if (answer.IsOver)
                yield break;
            Say(hint);
            var pointing = hand.Object.Add(Cue.Hint(from.Object));
            var showing = hand.MoveTo(Middle(from), 0.6f).Then(hand.MoveTo(Middle(to), 1).After(0.4f));
            yield return Wait.Any(answer, showing);
            showing.Kill();
            pointing.Destroy();
            hand.MoveTo(Garden.Below, 0.4f).Eased(Ease.InQuad);
        }
    }

    void Hang(string name, Sprite picture, Vector2 hook)
    {
        var hanging = Put(name, new SpriteRenderer(picture), hook).Object;
        hanging.LocalAngle = -1.5f;
        hanging.TurnTo(1.5f, Chance.Range(2.2f, 3f)).Eased(Ease.InOutSine).ThereAndBack().Forever();
        Toy(hanging);
    }

    // Whatever a child touches answers.
    void Toy(StageObject prop)
    {
        var spring = prop.Add(new Springy());
        prop.Add(new Tappable { Tapped = { () => spring.Nudge(), () => effects.Overlay(tap) } });
    }

    static Vector2 Middle(Component thing) => thing.Object.Need<Renderer>().Bounds.Centre;
}

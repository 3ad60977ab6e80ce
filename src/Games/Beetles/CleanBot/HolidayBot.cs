using Sounds = Corvanta.Games.Beetles.CleanBotGame.CleanbotHolidaysDB;

namespace Corvanta.Games.Beetles.CleanBotGame;

/// <summary>
/// An elf calls numbers and packs their baubles. Then a tree comes down, the child trims it, and the present opens.
/// </summary>
[Scene("Holiday Bot"), NeedsLesson]
public sealed class HolidayBot() : CleaningGame(new AudioDB<Sounds>(), Colour.Pine)
{
    // So much nearer is the camera, or the edge of the room would be seen.
    const float Shaking = 0.12f;

    // Under a number they would seem to be as many as that.
    static readonly Vector2 besideBag = Screen.Spot(1390, 960);

    readonly Actor elf = new(ElfPuppet.Front);
    readonly SpriteRenderer door = new(WinterRoom.Door);
    readonly SpriteRenderer tree = new(WinterRoom.Tree);
    readonly SpriteRenderer present = new(WinterRoom.Present);
    readonly SpriteRenderer apples = new();
    readonly Toy lid = new(() => Sounds.Popup.Play());
    StageObject bag = null!;

    protected override IEnumerable<Asset> Needs => [WinterRoom.Sheet, WashingLine.Sheet, ElfPuppet.Front, Bots.Front];

    private protected override Actor Helper => elf;

    private protected override Vector2 HelperPlace => WinterRoom.Elf;

    private protected override Vector2 CheckPlace => WinterRoom.Check;

    protected override void Cast()
    {
        Put("Camera", View).Object.Tag = Camera.MainTag;
        View.Size = Camera.UsualSize - Shaking;
        Put("Room", new SpriteRenderer(WinterRoom.Room), WinterRoom.Corner).With(Sparkling(Sounds.ClickTap));
        Put("Porch", new SpriteRenderer(WinterRoom.Porch), WinterRoom.PorchFoot);
        Put("Elf", elf.SpeaksAs("Juni"), WinterRoom.InPorch).Sized(1.36f).With(new Toy(Repeat));
        Put("Door", door, WinterRoom.Hinge).With(new Toy(() => Sounds.DoorClose.Play()));
        Put("Apples", apples, besideBag).Sized(0.45f);
        Put("Line", new SpriteRenderer(WashingLine.Line), WinterRoom.Corner);
        Put("Tree", tree, WinterRoom.TreeFoot).Object.IsOn = false;
        bag = Put("Bag", new SpriteRenderer(WinterRoom.Bag), WinterRoom.BagPlace)
            .With(new Toy(() => Sounds.BagEnter.Play()))
            .Object;
        Put("Present", present, WinterRoom.PresentPlace).With(lid);
    }

    private protected override Hanging Hang(Item word, Vector2 place) =>
        new Bauble(word, elf.Object, bag, WinterRoom.Bauble(Things.Count)) { Home = place };

    private protected override Tween TurnDoor(bool isOpen) =>
        door.ScaleXTo(isOpen ? 0.12f : 1, 0.6f).Eased(Ease.InOutSine);

    private protected override Story SayWord(Item word)
    {
        Sounds.SFX_ElfListen.Play();
        yield return Wait.Seconds(word.Audio.PlayCurriculum());
    }

    // To count.
    private protected override void Write(Item? word) => apples.Sprite = word?.Image;

    private protected override Story TakeCareOf(Hanging thing, int number)
    {
        Sounds.RobotCorrect.Play();
        PraiseChild();
        elf.Play("cheer");
        Particles.Burst(ParticleKind.Sparkles, thing.Middle);
        yield return Guide.Finishes();
        yield return thing.Say();
        yield return Pack(thing);
        Sounds.BagEnter.Play();
        yield return Wait.For(TeaseWithPresent(1 + number));
    }

    private protected override void PutAway(Hanging thing, int number)
    {
        Pack(thing);
        Tweens.Of(thing.Object).Complete();
    }

    static Tween Pack(Hanging thing) => ((Bauble)thing).HideIn(WinterRoom.BagPlace + Vector2.UnitY);

    // Whoever is in there can wait less and less, and from the second time on the lid lifts.
    Story TeaseWithPresent(int impatience)
    {
        Sounds.Popup.Play();
        present.PunchTurn(4 * impatience, 0.7f, vibrato: 6);
        present.Sprite = impatience > 1 ? WinterRoom.OpenPresent : WinterRoom.Present;
        yield return present.JumpTo(WinterRoom.PresentPlace, 0.4f * impatience, 0.5f).Eased(Ease.Linear);
        present.Sprite = WinterRoom.Present;
        Particles.Burst(ParticleKind.Dust, WinterRoom.PresentPlace);
    }

    private protected override Story Celebrate()
    {
        Sounds.Clap.Play();
        elf.Play("clap");
        yield return Wait.Seconds(1.2f);
        elf.Play("lookup");
        yield return Say(Sounds.HereItComes);
        Sounds.ElfJump.Play();
        elf.JumpTo(WinterRoom.BesideTree, 1, 0.6f);
        yield return Wait.For(DropTree());

        elf.Play("clap");
        Guide.Say(Moment.Paint);
        List<StageObject> twigs = [.. WinterRoom.Twigs.Select(place => PutOnTree("Twig", place))];
        foreach (var (number, thing) in Things.Index())
            yield return Wait.For(Trim((Bauble)thing, WinterRoom.OnTree(number), twigs));
        yield return Wait.Seconds(1);
        Sounds.BGM.FadeOut(0.5f);
        Sounds.Victory.Play();
        StartRoutine(Twinkle());
        Particles.Burst(ParticleKind.Stars, WinterRoom.TreeFoot + new Vector2(0, 6));
        Particles.Burst(ParticleKind.Confetti, WinterRoom.TreeFoot + new Vector2(0, 4));
        yield return Wait.Seconds(1.2f);
        yield return Wait.For(Unwrap());
        yield return Wait.Seconds(1.4f);
    }

    // The child hangs each wherever it likes, and may think again. What it leaves on the line flies up by itself.
    Story Trim(Bauble bauble, Vector2 place, List<StageObject> twigs)
    {
        bauble.Hung += at =>
        {
            Sounds.BagEnter.Play();
            Particles.Burst(ParticleKind.Stars, at);
            tree.PunchTurn(2, 0.6f, vibrato: 5);
            bauble.Means.Audio.PlayAside();
        };
        Sounds.CandyFly.Play();
        yield return bauble.ComeOut(WashingLine.Hook(0, Things.Count), PutOnTree("Bough", place), twigs);
        yield return LeaveToChild(Wait.Until(() => bauble.IsOnTree), () => Hand.Drag(bauble, place));
        if (!bauble.IsOnTree)
            yield return bauble.FlyToTree(place);
    }

    StageObject PutOnTree(string name, Vector2 place) => new(name, tree.Object) { Position = new Vector3(place, 0) };

    // It has stood there all the time, and cannot wait any longer.
    Story Unwrap()
    {
        Sounds.CorrectAnswerHighlight.Play();
        present.PunchTurn(11, 1.1f, vibrato: 10);
        Guide.IsHeldBack = true;
        Say(Sounds.OpenPresent);
        yield return LeaveToChild(lid.Tap(), Rattle, () => Hand.Tap(lid));
        Guide.IsHeldBack = false;
        Sounds.Popup.Play();
        present.Sprite = WinterRoom.OpenPresent;
        present.PunchScale(new Vector2(-0.1f, 0.2f), 0.5f, vibrato: 5);
        Particles.Burst(ParticleKind.Stars, WinterRoom.PresentPlace + Vector2.UnitY);
        var bot = Put("Bot", new Actor(Bots.Front) { Order = 5 }, WinterRoom.PresentPlace + Vector2.UnitY);
        bot.Sized(0.3f).ScaleTo(1.25f, 0.9f);
        yield return bot.JumpTo(WinterRoom.BesideElf, 3.4f, 0.9f).Eased(Ease.Linear);
        Sounds.Jump.Play();
        Particles.Burst(ParticleKind.Dust, WinterRoom.BesideElf);
        bot.PunchScale(new Vector2(0.12f, -0.2f), 0.5f, vibrato: 5);
        bot.Play("party");
    }

    Tween Rattle()
    {
        Sounds.Popup.Play();
        return present.PunchTurn(11, 1.1f, vibrato: 10);
    }

    Story Twinkle()
    {
        var lamps = WinterRoom.TreeLamps.Select(lamp => tree.Object.Put("Lamps", new SpriteRenderer(lamp))).ToList();
        for (var beat = 0; ; beat++)
        {
            lamps[0].Object.IsOn = beat % 4 != 0;
            lamps[1].Object.IsOn = beat % 4 != 2;
            yield return Wait.Seconds(0.28f);
        }
    }

    // From above the screen, on its thread; it lands softly, and the elf hops.
    Story DropTree()
    {
        tree.Object.IsOn = true;
        tree.Object.Position += new Vector3(0, 12, 0);
        yield return tree.MoveTo(WinterRoom.TreeFoot, 1.1f).Eased(Ease.InQuad);
        Sounds.ImpactThudFall.Play();
        View.Shake(Shaking, 0.4f, vibrato: 12);
        Particles.Burst(ParticleKind.Dust, WinterRoom.TreeFoot);
        tree.PunchScale(new Vector2(0.08f, -0.1f), 0.6f, vibrato: 5);
        Sounds.Jump.Play();
        yield return elf.Play("hop");
    }

    private protected override void Ring(CleanbotAudioDB sound) => Mine(sound).Play();

    private protected override Beat Speak(CleanbotAudioDB line) => Say(Mine(line));

    private protected override void FadeOut(CleanbotAudioDB sound) => Mine(sound).FadeOut(0.15f);

    // What both tables have stands in the same place, but for one.
    static Sounds Mine(CleanbotAudioDB sound) =>
        sound == CleanbotAudioDB.CorrectAnswerHighlight ? Sounds.CorrectAnswerHighlight : (Sounds)sound;
}

using Sounds = Corvanta.Games.Beetles.CleanBotGame.CleanbotAudioDB;

namespace Corvanta.Games.Beetles.CleanBotGame;

/// <summary>
/// A cleaning robot says words sound by sound. Each picture that it is brought is scrubbed until it shines, by the child.
/// </summary>
[Scene("Clean Bot"), NeedsLesson]
public sealed class CleanBot() : CleaningGame(new AudioDB<Sounds>(), Colour.Egg)
{
    // In front of the picture that it scrubs.
    const int WithDuster = 40;
    const float BetweenScrubs = 0.4f;
    const float SizeInFoam = 0.7f;
    const float Size = 0.94f;

    // At the back, where its arms find room.
    const float SizeInLift = 0.5f;
    const int Beats = 10;
    const float BeatSeconds = 0.52f;

    readonly Actor robot = new(SweeperPuppet.Front);
    readonly SoundLamps lamps = new();
    readonly TextRenderer note = new("", 0.5f) { Order = 2, Colour = (Rgba)Colour.Cream with { A = 0.75f } };
    readonly DarkBackground dark = new();
    readonly LightShow lights = new();
    readonly List<SpriteRenderer> doors = [];
    readonly List<SpriteRenderer> bunnies = [];
    StageObject bucket = null!;

    protected override IEnumerable<Asset> Needs => [TidyRoom.Sheet, WashingLine.Sheet, SweeperPuppet.Front];

    private protected override Actor Helper => robot;

    private protected override Vector2 HelperPlace => TidyRoom.Robot;

    private protected override Vector2 CheckPlace => TidyRoom.Basin;

    protected override void Cast()
    {
        Put("Camera", View).Object.Tag = Camera.MainTag;
        Put("Room", new SpriteRenderer(TidyRoom.Room), TidyRoom.Corner).With(Sparkling(Sounds.ClickTap));
        Put("Lift", new SpriteRenderer(TidyRoom.Lift), TidyRoom.LiftFoot);
        Put("Robot", robot.SpeaksAs("Dusty"), TidyRoom.InLift).Sized(Size).With(new Toy(Repeat));
        robot.Pin("body").Put("Lamps", lamps, new Vector2(0, 0.55f));
        robot.Pin("body").Put("Note", note, new Vector2(0, 0.14f));
        foreach (var side in new[] { 1, -1 })
        {
            var door = new SpriteRenderer(TidyRoom.LiftDoor);
            doors.Add(Put("Door", door, TidyRoom.LiftFoot - new Vector2(side * TidyRoom.DoorWidth, 0)));
            door.Object.LocalScale = new Vector3(side, 1, 1);
        }
        Put("Buttons", new SpriteRenderer(TidyRoom.LiftButtons), TidyRoom.LiftFoot)
            .With(new Toy(() => Sounds.ElevatorOpen.Play()));
        Put("Line", new SpriteRenderer(WashingLine.Line), TidyRoom.Corner);
        bucket = Put("Bucket", new SpriteRenderer(TidyRoom.Bucket), TidyRoom.BucketPlace).With(new Toy(Splash)).Object;
        Put("Blocks", new SpriteRenderer(TidyRoom.Blocks), TidyRoom.BlocksPlace)
            .With(new Toy(() => Sounds.ImpactThudFall.Play()));
        Put("Dark", dark);
        Put("Lights", lights, TidyRoom.BallHook);
    }

    // Behind the closed doors, its arms would stick out.
    protected override void Learn(Lesson lesson)
    {
        base.Learn(lesson);
        robot.Object.IsOn = Done is not [];
    }

    private protected override Hanging Hang(Item word, Vector2 place) =>
        new DustyPicture(word, robot.Object, bucket) { Home = place };

    private protected override Tween TurnDoor(bool isOpen)
    {
        if (isOpen)
        {
            robot.Object.IsOn = true;
            robot.Sized(SizeInLift).ScaleTo(Size, 0.6f);
        }
        var width = isOpen ? 0 : 1;
        doors[0].ScaleXTo(width, 0.6f).Eased(Ease.InOutSine);
        return doors[1].ScaleXTo(-width, 0.6f).Eased(Ease.InOutSine);
    }

    private protected override Story SayWord(Item word) => lamps.Say(word);

    private protected override void Write(Item? word) => note.Text = word?.Text ?? "";

    private protected override Story Check(Item word) => lamps.Say(word);

    private protected override Story TakeCareOf(Hanging thing, int number)
    {
        var picture = (DustyPicture)thing;
        lamps.Clear();
        yield return Wait.For(Scrub(picture, number));
        Sounds.RobotCorrect.Play();
        Particles.Burst(ParticleKind.Sparkles, picture.Middle);
        robot.Order = 0;
        PraiseChild();
        yield return Guide.Finishes();
        yield return picture.SayWord();
        Sounds.CandyFly.Play();
        yield return picture.StandOn(TidyRoom.OnShelf(number));
        Sounds.BagEnter.Play();
    }

    private protected override void PutAway(Hanging thing, int number)
    {
        var picture = (DustyPicture)thing;
        picture.Dust.Clear(fluff => HasDone(Wiping(picture, fluff)));
        if (!picture.Dust.IsGone)
            return;
        picture.Keep();
        picture.StandOn(TidyRoom.OnShelf(number));
        Tweens.Of(picture.Object).Complete();
        PutBunny(TidyRoom.InFoam(number)).Sized(SizeInFoam);
    }

    // The child rubs with its finger. If nobody is there, the robot dusts it off.
    Story Scrub(DustyPicture picture, int number)
    {
        var dust = picture.Dust;
        dust.Shyness = number;
        dust.Dodged += () => Sounds.Jump.Play();
        dust.Wiped += fluff =>
        {
            var place = fluff.Position.AsVector2();
            Note(Wiping(picture, fluff));
            Sounds.CartoonSlide.Play();
            Particles.Burst(ParticleKind.Bubbles with { Burst = 10, Duration = 0.3f }, place);
            if (dust.IsGone)
                StartRoutine(HopIntoBucket(place));
        };
        robot.Order = WithDuster;
        robot.Play("scrub");
        yield return picture.HangUpForScrubbing();
        if (!Guide.HasSaid(Moment.Paint))
            Guide.Say(Moment.Paint);
        Guide.Phase = Moment.Paint;
        var hasShown = false;
        yield return LeaveToChild(Wait.Until(() => dust.IsGone), ShowHow);
        Guide.Phase = Moment.Task;
        while (!dust.IsGone)
            yield return DustOff();

        // One tuft, and from then on only the motion. Whoever has a face is left to the child.
        Beat ShowHow()
        {
            picture.Object.Add(Cue.Hint());
            var isFirst = !hasShown && dust.Fluffs.Count > 1;
            hasShown = true;
            return isFirst ? DustOff() : robot.Play("scrub");
        }

        Beat DustOff()
        {
            if (robot.Doing != "scrub")
                robot.Play("scrub");
            dust.WipeNearest(robot.Object.Position.AsVector2());
            return Wait.Seconds(BetweenScrubs);
        }
    }

    static string Wiping(Hanging picture, StageObject fluff) => $"{picture.Means.Text} {fluff.Name}";

    // Somebody has lived in the dust, and moves into the foam.
    Story HopIntoBucket(Vector2 from)
    {
        var place = TidyRoom.InFoam(bunnies.Count);
        var bunny = PutBunny(from);
        bunny.Sized(0.3f).ScaleTo(1, 0.4f).Eased(Ease.OutBack);
        yield return bunny.JumpTo(TidyRoom.BesideBucket, 0.9f, 1.6f, hops: 4).Eased(Ease.Linear);
        bunny.ScaleTo(SizeInFoam, 0.5f);
        yield return bunny.JumpTo(place, 1.4f, 0.5f).Eased(Ease.Linear);
        Particles.Burst(ParticleKind.Bubbles with { Burst = 12, Duration = 0.3f }, place);
        bunny.PunchScale(new Vector2(0.14f, -0.2f), 0.5f, vibrato: 5);
    }

    SpriteRenderer PutBunny(Vector2 place)
    {
        bunnies.Add(Put("Dust bunny", new SpriteRenderer(TidyRoom.DustBunny) { Order = WithDuster + 2 }, place));
        return bunnies[^1];
    }

    static void JoinDance(SpriteRenderer bunny, int number)
    {
        var place = TidyRoom.BesideLift(number);
        bunny.Order = LightShow.Order + 40;
        bunny.ScaleTo(1, 0.6f);
        bunny
            .JumpTo(place, 2, 0.7f)
            .Eased(Ease.Linear)
            .Then(() => bunny.JumpTo(place, 0.5f, BeatSeconds).Eased(Ease.Linear).Forever());
    }

    // All that is clean now dances under a mirror ball, and so does the dust.
    private protected override Story Celebrate()
    {
        Sounds.BGM.FadeOut(0.5f);
        dark.ShowDarkBackground();
        robot.Order = LightShow.Order + 1;
        yield return Say(Sounds.HereItComes);
        yield return lights.Begin();
        foreach (var (place, thing) in Things.Index())
        {
            Sounds.Jump.Play();
            ((DustyPicture)thing).JoinDance(TidyRoom.OnRug(place, Things.Count), LightShow.Order + 2 + 4 * place);
            yield return Wait.Seconds(0.25f);
        }
        foreach (var (number, bunny) in bunnies.Index())
            JoinDance(bunny, number);
        yield return Wait.Seconds(0.4f);
        Sounds.Victory.Play();
        Sounds.RobotDance.Play();
        robot.Play("dance");
        for (var beat = 0; beat < Beats; beat++)
        {
            ((DustyPicture)Things[beat % Things.Count]).Hop();
            if (beat % 3 == 0)
                Sounds.Jump.Play();
            yield return Wait.Seconds(BeatSeconds);
        }
        Particles.Burst(ParticleKind.Confetti, TidyRoom.Basin);
        Sounds.Clap.Play();
        foreach (var thing in Things)
            thing.Touched += _ =>
            {
                ((DustyPicture)thing).Hop();
                AudioHandler.PlayAside(thing.Means.Audio);
            };
        foreach (var bunny in bunnies)
            bunny.Object.Add(new Toy(() => Sounds.Jump.Play()));
        yield return Encore.IsOver([.. Things, .. bunnies]);
        robot.Play("idle");
    }

    private protected override void Ring(Sounds sound) => sound.Play();

    private protected override Beat Speak(Sounds line) => Say(line);

    private protected override void FadeOut(Sounds sound) => sound.FadeOut(0.15f);

    void Splash()
    {
        Sounds.ClickTap.Play();
        Particles.Burst(ParticleKind.Bubbles, TidyRoom.BucketPlace + new Vector2(0, 1.4f));
    }
}

using Sounds = Corvanta.Games.Party.GenieInTheLampGame.GenieInTheLampAudioDB;

namespace Corvanta.Games.Party.GenieInTheLampGame;

/// <summary>An old lamp is rubbed clean. The genie in it asks for what it likes to eat, and grants a wish.</summary>
[Scene("Genie In The Lamp"), NeedsLesson]
[Habits(Habit.StirsOthers)]
public sealed partial class GenieInTheLamp() : Bringing(null, Colour.Marigold)
{
    static readonly Sounds[] giggles =
    [
        Sounds.Dialogue_GenieGiggle3,
        Sounds.Dialogue_GenieGiggle2,
        Sounds.Dialogue_GenieGiggle1,
    ];
    static readonly Sounds[] reminders =
    [
        Sounds.Dialogue_GenieNoDrag1,
        Sounds.Dialogue_GenieNoDrag2,
        Sounds.Dialogue_GenieNoDrag3,
    ];

    readonly List<StageObject> carpets = [];
    readonly SpriteRenderer rug = new(LampShop.Rug);
    readonly Host genie = new(GeniePuppet.Front, "Zuzu", new Vector2(0.3f, 1.75f));
    readonly DarkBackground dark = new();
    Emblem wish = null!;
    Lamp lamp = null!;
    Camera view = null!;

    protected override IEnumerable<Asset> Needs => [LampShop.Sheet, Emblem.Sheet, GeniePuppet.Front];

    private protected override Host Host => genie;

    private protected override Emblem Wish => wish;

    private protected override (Sprite, Sprite) Paper => (LampShop.Plate, LampShop.Glow);

    private protected override Vector2 Origin => genie.Hands.Position.AsVector2();

    protected override void Cast()
    {
        view = Put("Camera", new Camera());
        view.Object.Tag = Camera.MainTag;
        LookAt(LampShop.CloseUp, LampShop.CloseUpSize);
        Put("Room", new SpriteRenderer(LampShop.Room), LampShop.Corner).With(Sparkling(Sounds.SFX_GenieSnap));
        PutRug(Put("Rug", rug, LampShop.RugOnFloor).Object);
        for (var i = 0; i < LampShop.Carpets; i++)
            carpets.Add(HangCarpet(i));
        Put("Dark", dark);
        lamp.Rubbed += Squeak;
        lamp.Dusted += Giggle;
        lamp.Touched += RepeatWish;
        genie.Touched += Remind;
    }

    protected override void Update()
    {
        base.Update();
        lamp.IsOpen = Answers.Any(answer => answer.Dragged);
    }

    void PutRug(StageObject floor)
    {
        var place = LampShop.Lamp - LampShop.RugOnFloor;
        floor.Put("Genie", genie, place + LampShop.Spout).Sized(0.84f).Object.IsOn = false;
        // Whoever holds a thing before his eyes brings it to him, too.
        genie.Open("Head", new Vector2(0, 5.2f), 3.4f);
        lamp = floor.Put("Lamp", new Lamp(wish = new Emblem(Colours, 1.5f, order: 2)), place - 6 * Vector2.UnitX);
    }

    protected override void Learn(Lesson lesson)
    {
        base.Learn(lesson);
        foreach (var patch in lamp.Dust.Where(patch => HasDone(patch.Object.Name)).ToList())
            lamp.Clean(patch);
        if (lamp.IsDusty)
            return;
        Guide.Note(Moment.First);
        lamp.Object.Position = new Vector3(LampShop.Lamp, 0);
        if (Done is [])
            return;
        genie.Object.IsOn = true;
        LookAt(Vector2.Zero, Camera.UsualSize);
    }

    protected override Story Play()
    {
        Sounds.SFX_CalmMusic.Play();
        yield return Enter();
        if (lamp.IsDusty)
            yield return Wait.For(CleanLamp());
        if (Done is [])
            using (InputController.Disabled)
                yield return Wait.For(WakeGenie());

        yield return Wait.For(AskForAll());

        Complete();
        yield return Wait.For(GrantWish());
        Finish();
    }

    void LookAt(Vector2 place, float size) => (view.Object.Position, view.Size) = (new Vector3(place, 0), size);

    Story WakeGenie()
    {
        Sounds.SFX_Reveal.Play();
        Particles.Burst(ParticleKind.Stars, lamp.Object.Position.AsVector2() + LampShop.Belly);
        yield return Wait.Seconds(0.8f);
        Sounds.SFX_LampWobble.Play();
        yield return lamp.Jiggle();
        Sounds.SFX_LampWobbleEnd.Play();

        Sounds.SFX_ArabicZoomOut.Play();
        yield return Wait.All(view.ZoomTo(Camera.UsualSize, 1), view.Object.MoveTo(Vector2.Zero, 1));
        Sounds.SFX_GenieIntro.Play();
        Particles.Burst(ParticleKind.Dust, lamp.Spout);
        genie.Object.IsOn = true;
        yield return genie.Play("rise");
        yield return Say(Sounds.Dialogue_GenieIntro);
    }

    private protected override Story Demand(Question question, bool isFirst)
    {
        yield return Snap();
        Sounds.SFX_MagicPoof.Play();
        Particles.Burst(ParticleKind.Dust, lamp.Object.Position.AsVector2() + LampShop.Belly);
        wish.Show(question.Wanted, Lesson.GuiseOfWish, Lesson.IsColourCoded);
        lamp.Squash();
        yield return Wait.Seconds(0.5f);

        yield return Snap();
        var hooks = LampShop.Hooks(Answers.Count);
        yield return Wait.All([.. hooks.Take(Answers.Count).Select((hook, i) => LowerCarpet(i, hook))]);
        Sounds.SFX_ObjectsMove.Play();
        foreach (var (i, answer) in Answers.Index())
        {
            answer.ScaleTo(1, 0.5f);
            answer.Settle(hooks[i] + LampShop.OnCarpet, 1.2f, 0.8f);
            yield return Wait.Seconds(0.15f);
        }
        yield return Wait.Seconds(0.7f);
        Sounds.SFX_ObjectsLand.Play();

        if (isFirst)
            yield return dark.PoolAt(LampShop.Stage, width: 13.5f).ShowDarkBackground();
        yield return isFirst ? Say(DemandLine(), insteadOf: Moment.Task) : Guide.Say(Moment.Task);
        yield return wish.Read();
        if (isFirst)
            yield return dark.HideDarkBackground();
    }

    private protected override Story Receive(Answer answer, int number)
    {
        Sounds.SFX_LockIn.Play();
        Sounds.SFX_GenieRecieve.Play();
        genie.Play("take");
        yield return answer.Read();
        yield return wish.Read();

        Sounds.SFX_LampCollect.Play();
        answer.ScaleTo(0.1f, 0.6f).Eased(Ease.InQuad);
        yield return answer.Object.JumpTo(lamp.Spout, 1.5f, 0.6f);
        answer.Object.IsOn = false;
        Sounds.SFX_Correct.Play();
        lamp.Squash();
        Particles.Burst(ParticleKind.Stars, lamp.Spout);
        genie.Play("cheer");
        Sounds.SFX_Dissapear.Play();
        wish.Clear();
        yield return Wait.All([.. Answers.Select(other => other.Vanish())]);
        yield return Wait.All(
            number % 2 == 0 && !IsHelped
                ? Say(Sounds.Dialogue_GenieCorrect, insteadOf: Moment.Right)
                : Guide.Say(Moment.Right),
            StartRoutine(Fly(LampShop.Flights.IndexBounded(number)))
        );
    }

    // Each thing gives the lamp more magic, and the rug below it feels that.
    Story Fly(RugFlight flight)
    {
        Sounds.SFX_MagicChannel.Play();
        rug.ScaleTo(flight.FarAway, flight.Seconds / 2).Eased(Ease.InOutSine).ThereAndBack();
        rug.TurnBy(-360 * flight.Loops, flight.Seconds).Eased(Ease.InOutSine);
        yield return rug.MoveAlong(flight.Way, flight.Seconds).Eased(Ease.InOutSine);
        Sounds.SFX_MagicChannel.FadeOut(0.3f);
        Sounds.SFX_LampDropOff.Play();
        Particles.Burst(ParticleKind.Dust, LampShop.Lamp);
        lamp.Squash();
        genie.Play("tickled");
    }

    private protected override Beat Wonder(Answer answer)
    {
        genie.Play("wonder");
        Sounds.SFX_Wiggle.Play();
        answer.Wobble();
        return Regret();
    }

    Sounds DemandLine() =>
        (Lesson.GuiseOfWish, Lesson.Game.Subject.ToLowerInvariant()) switch
        {
            (Guise.Sound, _) => Either(Sounds.Dialogue_DemandAudio, Sounds.Dialogue_Listen),
            (Guise.Text, _) => Either(Sounds.Dialogue_DemandVase1, Sounds.Dialogue_DemandVase2),
            (_, "counting") => Sounds.Dialogue_DemandPicture_Numbers,
            (_, "shapes") => Sounds.Dialogue_DemandPicture_Shapes,
            _ => Sounds.Dialogue_DemandPicture_Literacy,
        };

    static Sounds Either(Sounds one, Sounds other) => Chance.Value < 0.5f ? one : other;

    Beat Snap()
    {
        Sounds.SFX_GenieSnap.Play();
        genie.Play("snap");
        return Wait.Seconds(0.45f);
    }

    void RepeatWish()
    {
        if (lamp.IsDusty)
            Sounds.SFX_Wiggle.Play();
        else if (Answers.Count > 0)
            Tell(Repeating());
    }

    Story Repeating()
    {
        yield return wish.Read();
        yield return Shimmer();
    }

    void Remind()
    {
        if (Answers.Count > 0 && !IsSaying)
            Tell(Reminding());
    }

    Story Reminding()
    {
        // "Can you find the right one?" would sound as if what he was just offered were wrong.
        yield return MissesNow == 0 ? Say(reminders[Chance.Range(0, reminders.Length)]) : wish.Read();
        yield return Shimmer();
    }
}

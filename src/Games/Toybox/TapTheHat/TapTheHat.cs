using Sounds = Corvanta.Games.Toybox.TapTheHatGame.TapTheHatAudioDB;

namespace Corvanta.Games.Toybox.TapTheHatGame;

/// <summary>
/// The child picks a hat or shell. That one hops and hides, spits out a letter or number whenever it is caught, and at
/// last shows the word, or blows as many bubbles.
/// </summary>
[Scene("Tap The Hat", Look.HomeAndFamily)]
[Scene("Tap The Hat Magic", Look.MagicShow)]
[Scene("Ocean Bubbles", Look.Oceans)]
[NeedsLesson]
[Habits(Habit.NamesFirst)]
public sealed partial class TapTheHat(Look look) : MiniGame(new AudioDB<Sounds>(Dressing.Of(look).Sounds))
{
    const int StrayTapsBeforeAdvice = 3;

    readonly Dressing dressing = Dressing.Of(look);
    readonly DarkBackground dark = new(Hopper.InFront - 1);
    readonly List<Hopper> hoppers = [];
    readonly LetterColours colours = new();
    Hideout[] hideouts = [];
    Hopper? picked;
    int strayTaps;

    protected override IEnumerable<Asset> Needs => [dressing.Sheet, Treats.Sheet, .. dressing.Hoppers];

    Hopper Hero => picked ?? hoppers[0];

    bool IsCounting => Lesson.Game.Pillar == "Maths";

    protected override void Cast()
    {
        var scenery = Put("Scenery");
        scenery.Add(Sparkling(Sounds.SFX_Tap));
        dressing.PutScenery(scenery);
        hideouts = dressing.Hideouts;
        foreach (var hideout in hideouts)
            hideout.PutOn(scenery);
        foreach (var (puppet, perch) in dressing.Hoppers.Zip(dressing.Perches))
            hoppers.Add(
                Put(puppet.Name, new Hopper(puppet, dressing.HopperSize, dressing.HopperHeight, dressing.Trail), perch)
            );
        hoppers.ForEach(hopper => hopper.Touched += Touch);
        Put("Dark", dark);
        Guide.Add(Moment.Paint, "PaintChase", () => isChasing);
        Guide.Add(Moment.Paint, "PaintSecret", () => hasSecret);
    }

    public override IEnumerable<Question> Taught =>
        Lesson
            .Questions.Where(question => !IsCounting || question.Parts.Count > 0)
            .Select(question => question with { Others = [] });

    protected override void Learn(Lesson lesson)
    {
        colours.Take(lesson.Colours);
        foreach (var (place, question) in Done.Index())
            HangUp(PutFound(question), place, seconds: 0);
        var first = hoppers.FindIndex(hopper => HasDone(hopper.Object.Name));
        picked = first < 0 ? null : hoppers[(first + Done.Count) % hoppers.Count];
    }

    // Whatever is caught is right.
    protected override float? Share(Question question) => null;

    protected override Story Play()
    {
        Sounds.BaseGame_BGMusic.Play();
        Sounds.SFX_Ambience.Play();
        hoppers[^1].Sleep();
        yield return Enter();
        if (picked == null)
            yield return Wait.For(LetPick());
        // From now on, there is one to be caught and none to be chosen.
        Guide.Note(Moment.Task);
        Guide.Note(Moment.Paint);

        foreach (var (number, question) in NumberedQuestions)
        {
            yield return StepForward();
            yield return Wait.For(Catch(question, number));
            yield return Wait.For(ShowOff(question));
            if (number == 0)
                Analytics.RecordTapsForScreen1();
            if (Due.Any())
                SwapHero();
        }

        yield return Wait.For(TakeABow());
        Finish();
    }

    protected override void Update()
    {
        if (Input.PressBegan && isOnItsWay && IsNearMiss())
            Startle();
    }

    Story LetPick()
    {
        Sounds.BaseGame_Snore.Play();
        StartRoutine(Beckon());
        yield return Offer(
            Wait.Any([.. hoppers.Select(hopper => hopper.Tap())]),
            Invite,
            () => Hand.Tap(hoppers[1], () => hoppers[1].FoldDown().ThereAndBack())
        );
        Note(Hero.Object.Name);
    }

    Story ShowOff(Question question) =>
        !IsCounting ? ShowWord(question)
        : dressing.HasBubbles ? BlowBubbles(question)
        : TakeThingsOut(question);

    // It is proud that its turn has come. Whoever is still awake is the one to be caught.
    Beat StepForward()
    {
        Sounds.F_F_MagicComplete.Play();
        Sounds.BaseGame_CameraPan.Play();
        hoppers.FindAll(hopper => hopper != Hero).ForEach(hopper => hopper.Sleep());
        Hero.Halt();
        Sounds.ArabianNights_MagicFlying.Play();
        // It may have been the one that was asleep.
        Hero.Play("idle");
        return Hero.Play("bounce");
    }

    // The next one cannot wait any longer.
    void SwapHero()
    {
        Hero.GoHome();
        picked = hoppers[(hoppers.IndexOf(Hero) + 1) % hoppers.Count];
    }

    // Whoever is in there can be heard before anything is to be seen.
    static Beat Whisper(Question question) => Wait.Seconds(question.Wanted.Audio.PlayCurriculum());

    Story HopAround()
    {
        var home = Hero.Object.Position.AsVector2();
        for (var hop = 1; ; hop++)
        {
            yield return Wait.For(StayFor(hop % 3 == 0 ? Rest : 0.6f));
            Sounds.SFX_HatQuickMove.Play();
            var x = Math.Clamp(home.X + (hop % 3 - 1) * 0.9f, -chaseArea.X, chaseArea.X);
            yield return Hero.HopTo(new Vector2(x, home.Y), 0.7f, 0.35f);
        }
    }

    // The others sleep until it is their turn.
    void Touch(Hopper hopper)
    {
        Sounds.SFX_Tap.Play();
        if (hopper.IsAsleep)
            Sounds.BaseGame_Snore.Play();
        if (picked == null)
            picked = hopper;
        else if (hopper.IsWanted)
            Hit();
        else
            PointOutTheOther();
    }

    // Only one thing is to be tapped now.
    void PointOutTheOther()
    {
        if (present != null)
            Rustle(present);
        if (++strayTaps % StrayTapsBeforeAdvice > 0 || Ducking.IsAnyoneHeard())
            return;
        if (present != null)
            Say(Sounds.Dialogue_OpenPresent);
        else if (Hero.IsWanted)
            Guide.Say(Moment.Paint);
    }

    // Praise would run into the letter or number that comes at once. It is given later.
    Beat AskForHero(params Func<Beat>[] hints) => Offer(Hero.Tap(), hints);

    // Nobody points at what has just left.
    Routine PointAtHero()
    {
        return StartRoutine(Pointing());

        Story Pointing()
        {
            yield return Wait.While(() => isOnItsWay && Guide.IsHinting);
            if (Guide.IsHinting)
                yield return Hand.Tap(Hero);
        }
    }

    // Whoever is awake would like to be chosen, while the child is told so.
    Story Beckon()
    {
        for (var i = 0; i < 2 * (hoppers.Count - 1) && picked == null; i++)
        {
            hoppers[i % (hoppers.Count - 1)].Play("wiggle");
            yield return Wait.Seconds(0.4f);
        }
    }

    Routine Invite() => StartRoutine(Inviting());

    Story Inviting()
    {
        Sounds.Dialogue_TapHat.Play();
        foreach (var hopper in hoppers.OrderByDescending(each => each.Object.Position.Y))
        {
            Sounds.SFX_ScaleUp.Play();
            hopper.Play("wiggle");
            yield return Wait.Seconds(0.7f);
        }
    }

    Beat Wiggle()
    {
        Sounds.SFX_TapOnMe.Play();
        return Hero.Play("wiggle");
    }

    Story TakeABow()
    {
        Sounds.BaseGame_BGMusic.FadeOut(1);
        if (dressing.IsTheatre)
        {
            Sounds.BaseGame_LightsOff.Play();
            yield return dark.ShowDarkBackground();
        }
        Sounds.Music_HomeFamily_Victory.Play();
        yield return dressing.SetStage();
        foreach (var (place, hopper) in hoppers.OrderByDescending(each => each == Hero).Index())
        {
            Sounds.BaseGame_Bounce.Play();
            hopper.Halt();
            var (at, size) = dressing.Finale(place);
            hopper.ScaleBy(size, 0.5f);
            yield return hopper.HopTo(at, 2.2f, 0.6f);
            Particles.Burst(ParticleKind.Stars, hopper.Mouth);
        }
        hoppers.ForEach(hopper => hopper.Play("cheer"));
        Particles.Burst(ParticleKind.Confetti, Vector2.Zero);
        yield return Wait.For(dressing.Encore(Hero));
    }

    protected override string Describe(Question question) =>
        IsCounting ? question.Wanted.Text : $"{question.Wanted.Text},{WordOf(question).Text}";

    static StandardCurriculumData WordOf(Question question) =>
        question.Parts is [var word, ..] ? word : question.Wanted;
}

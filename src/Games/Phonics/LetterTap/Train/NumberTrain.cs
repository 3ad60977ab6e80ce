using Sounds = Corvanta.Dovodizudud.LetterTap.LetterTapAudioDB.Clips;

namespace Corvanta.Dovodizudud.LetterTap;

/// <summary>
/// Two numbers ride on three wagons each. A number painted in the child's colour paints its whole wagon and opens it; at
/// the end the train drives off.
/// </summary>
[Scene("Number Train")]
sealed partial class NumberTrain() : GameController(look: "Train", Colour.Marigold)
{
    const int NumbersPlayed = 2;
    const int WagonsPerNumber = 3;
    const float WagonPitch = 4.55f;

    /// <summary>The camera's size close to a wagon, and at rest.</summary>
    static readonly Vector2 ZoomAmount = new(2, CameraSizeAdapter.SizeFor(Screen.Size));

    readonly Train train = new();
    readonly Actor Cat = new(Animals.Cat) { HasShadow = false };
    readonly List<Wagon> wagons = [];
    StageObject country = null!;

    /// <summary>The wagon that the child has chosen, until it is open.</summary>
    public Wagon? LastDoor { get; private set; }

    public override string Pillar => "Maths";

    public override IEnumerable<Question> Taught => base.Taught.Take(NumbersPlayed);

    protected override IEnumerable<Asset> Needs =>
        [TrainPaper.Far, TrainPaper.Near, CommonPaper.Sheet, BrushableTextHandler.Needs, Bots.Front, Animals.Cat];

    static float CloseUp => ZoomAmount.X / ZoomAmount.Y;

    /// <summary>The numeral, so many ducks, and its name.</summary>
    public override IEnumerable<StandardCurriculumData> BehindDoors(Question question)
    {
        var number = question.Wanted;
        var name = question.Parts.Select(part => part.Text).FirstOrDefault(text => text != "") ?? number.Text;
        yield return number;
        yield return new(Wagon.Counted, number.Audio, TrainPaper.Duck, colors: null);
        yield return new(name, number.Audio, image: null, colors: null);
    }

    /// <summary>The child wants to know what is in this one. The others wait.</summary>
    public void Choose(Wagon wagon)
    {
        LastDoor = wagon;
        DoorsInPlay.ForEach(door => door.DisableDoor());
    }

    protected override void Cast()
    {
        // The number is there already, and so is the child's finger.
        Configuration.delayBeforeTracing = 0.1f;
        Put("Camera", GameCamera).Size = ZoomAmount.Y;
        CastCountry();
        Put("Train", train, Screen.Spot(960, TrainPaper.Rails));
        for (var i = 0; i < NumbersPlayed * WagonsPerNumber; i++)
            wagons.Add(
                train.Object.Put(
                    "Wagon",
                    new Wagon(this, train, TrainPaper.Wagons[i % WagonsPerNumber]),
                    new Vector2(i * WagonPitch, 0)
                )
            );
        foreach (var wagon in wagons.Where((_, i) => i % WagonsPerNumber == 0))
            LightStove(wagon);
        CastEngine(new Vector2(wagons.Count * WagonPitch + 0.1f, 0));
        SeatBot(wagons[1], "rose party");
        SeatBot(wagons[4], "teal cap");
        Put("Dark", DarkBackground);
        traceDoor = Put("Tracing card", new TraceDoor(this, TrainPaper.Card)).Sized(CloseUp);
        traceDoor.Object.IsOn = false;
    }

    protected override void Learn(Lesson lesson)
    {
        base.Learn(lesson);
        // What was painted at an earlier visit is behind the curtain already.
        foreach (var (level, _) in Configuration.Levels.Take(Done.Count + 1).Index())
        {
            activeLevel = level;
            LoadWagons();
        }
        GameCamera.Object.Position = new Vector3((activeLevel * WagonsPerNumber - 1) * WagonPitch, 0, 0);
    }

    protected override Story PlayLevels()
    {
        yield return Wait.Seconds(Configuration.delayBeforeStart);
        Sounds.TrainMoveLoop.Play();
        for (var before = activeLevel; activeLevel < Configuration.Levels.Count; activeLevel++)
        {
            if (activeLevel > before)
                LoadWagons();
            (activeLevel == 0 ? Sounds.StartCameraPan : Sounds.CameraPan).Play();
            yield return PanTo(DoorsInPlay[1]);
            Begin(Level);
            StartRoutine(Introduce());

            for (; completedDoors < WagonsPerNumber; completedDoors++)
            {
                DoorsInPlay.ForEach(door => door.EnableDoor());
                Guide.Phase = Moment.Task;
                yield return Offer(Wait.Until(() => LastDoor != null), PulseDoors, TapWithHand);
                yield return Wait.For(TransitionToCart(LastDoor!));
                yield return Wait.For(OpenTracingMode());
                Note(DeedOf(LastDoor!), traceDoor.Paint.Colour.ToHtml());
                if (completedDoors == WagonsPerNumber - 1)
                    CompleteQuestion();
                yield return Wait.For(traceDoor.Admire());
                yield return Wait.For(HandleTrainTransition(LastDoor!));
                LastDoor = null;
            }

            yield return Wait.For(PulseWagons(1.1f));
            yield return Wait.Seconds(Configuration.delayBeforeCameraMovesRight);
        }
        yield return Wait.For(DriveOff());
    }

    // The far country keeps its size when the camera comes close.
    protected override void LateUpdate() => country.LocalScale = new Vector3(GameCamera.Size / Camera.UsualSize);

    void LoadWagons()
    {
        InitLevel(wagons.GetRange(activeLevel * WagonsPerNumber, WagonsPerNumber));
        foreach (var wagon in DoorsInPlay.Cast<Wagon>().Where(IsOpen))
            wagon.StandOpen(Recall(DeedOf(wagon)));
    }

    // A child who needs no introduction cuts it short with a tap.
    Story Introduce()
    {
        yield return Wait.Any(SayTask(), Wait.Until(() => LastDoor != null));
        yield return Wait.For(PulseWagons(1.15f));
    }

    Story PulseWagons(float size)
    {
        foreach (var wagon in DoorsInPlay)
        {
            if (LastDoor != null)
                yield break;
            Sounds.LT_ScaleUp_01.Play();
            yield return wagon.Pulse(size);
        }
    }

    Story TransitionToCart(Wagon wagon)
    {
        yield return wagon.Pulse(1.15f, 0.15f);
        Sounds.CameraZoomIn.Play();
        wagon.StandInLight(true);
        DarkBackground.ShowDarkBackground();
        yield return Zoom(wagon.Middle, ZoomAmount.X);
        yield return Wait.Seconds(0.3f);

        traceDoor.Object.Position = new Vector3(wagon.Middle - TrainPaper.Card.Middle * CloseUp, 0);
        traceDoor.SetLetter(Level.Wanted.Text);
        var dots = traceDoor.BrushableTextHandler.Segments;
        dots.ForEach(dot => dot.Sized(0));
        Sounds.BigDoorAppear.Play();
        yield return traceDoor.Doorway.Appear(0.7f);

        Sounds.TracingDotsAppear.Play();
        foreach (var dot in dots)
        {
            dot.ScaleTo(1, 0.2f).Eased(Ease.OutBack);
            yield return Wait.Seconds(Configuration.DelayBetweenDotsAppearing);
        }
        yield return Wait.Seconds(Configuration.delayBeforeTracing);
    }

    Story HandleTrainTransition(Wagon wagon)
    {
        yield return traceDoor.Doorway.Away(Configuration.delayDoorOpen);
        traceDoor.Object.IsOn = false;
        yield return wagon.Dye(traceDoor.Paint.Colour);
        traceDoor.OfferNextPaint();
        yield return Wait.Seconds(Configuration.delayBeforeCartOpens);
        yield return Wait.For(wagon.Open());
        Guide.Say(Moment.Right);
        yield return Wait.Seconds(Configuration.DelayBeforeCameraZoomOut);

        Sounds.CameraZoomOut.Play();
        Rejoice("cheer");
        StartRoutine(wagon.LetOut());
        DarkBackground.HideDarkBackground(() => wagon.StandInLight(false));
        yield return Zoom(DoorsInPlay[1].Middle with { Y = 0 }, ZoomAmount.Y);
    }

    Story DriveOff()
    {
        Sounds.EndCameraPan.Play();
        yield return PanTo(Cat);

        Sounds.TrainPowerUp.Play();
        Sounds.Victory.Play();
        Sounds.Train_Horn.Play();
        Rejoice("cheer");
        Particles.Burst(ParticleKind.Confetti, Cat.Bounds.Centre);
        Tween.Of(train, () => train.Pace, pace => train.Pace = pace, Configuration.endingParallaxSpeed, 1);
        yield return Wait.Seconds(Configuration.DelayBeforeTrainMoves);

        Sounds.TrainMovement.Play();
        Sounds.BGM.FadeOut(0.5f);
        Rejoice("wave");
        wagons.ForEach(wagon => wagon.Party());
        Guide.Say(Moment.Done);
        var way = (wagons.Count + 3) * WagonPitch;
        train.MoveXTo(way, way / Configuration.TrainMoveSpeed).Eased(Ease.InSine);
        yield return Wait.Seconds(Math.Max(0, Sounds.Victory.GetClipLength() - 4.5f));
    }

    Tween PanTo(Component thing) => GameCamera.MoveXTo(thing.Object.Position.X, 1).Eased(Ease.InOutSine);

    Sequence Zoom(Vector2 to, float size)
    {
        Hand.Sized(size / ZoomAmount.Y);
        return GameCamera
            .MoveTo(to, Configuration.CameraPanTime)
            .Eased(Ease.InOutSine)
            .With(GameCamera.ZoomTo(size, Configuration.CameraPanTime).Eased(Ease.InOutSine));
    }
}

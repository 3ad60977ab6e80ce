using Sounds = Corvanta.Games.Codes.MoonCode.MoonSounds;

namespace Corvanta.Games.Codes.MoonCode;

// From the first word of the loudspeaker to the last digit on the display.
public sealed partial class MoonGame
{
    const int TapsBeforeShowing = 5;
    const int TimesTold = 2;
    const int CodesBeforeModel = 2;
    const int RejectionsBeforeModel = 3;

    static readonly Vector2 above = new(0, 4);
    static readonly Vector2 below = new(0, -10);

    readonly Dictionary<int, List<IReadOnlyList<Vector2[]>>> written = [];
    Routine? reading;
    string? slip;
    int rejections;
    int displayTaps;
    int wrongCodes;

    bool IsCodeRight => display.Slots.All(slot => slot.IsRight);

    Story Announce(LaunchCode code)
    {
        (displayTaps, wrongCodes, written[code.Number]) = (0, 0, []);
        Guide.IsHeldBack = true;
        // Pellix tells of the last rocket.
        Guide.Note(Moment.Right);
        display.Show(code);
        TakeUp(code);
        Sounds.SFX_CameraZoomIn.Play();
        yield return display.MoveTo(MoonBase.Display, 0.6f).Eased(Ease.OutBack);
        if (code.Number == Agenda.Count && code.Number > 1)
            yield return Say(Sounds.PELLIX_PellixFUE2);
        speaker.IsTalking = true;
        yield return Say(announcements[(code.Number - 1) % announcements.Length]);
        yield return Wait.For(Read());
        yield return Wait.For(BringSlate());
        Guide.IsHeldBack = false;
    }

    // Who was called away between two digits finds the first ones in their windows.
    void TakeUp(LaunchCode code)
    {
        foreach (var (place, slot) in display.Slots.Index().TakeWhile(each => HasDone(DeedOf(code, each.Index))))
        {
            slot.Accept(Recall(DeedOf(code, place)));
            written[code.Number].Add(WritingModel.Of(slot.AcceptedGesture));
        }
    }

    static string DeedOf(LaunchCode code, int place) => $"Code {code.Number}, digit {place}";

    // Each empty window lights up while its digit is said. After several wrong codes it also shows it.
    Story Read()
    {
        speaker.IsTalking = true;
        try
        {
            foreach (var slot in display.Slots.Where(slot => slot.AcceptedGesture == ""))
            {
                slot.IsNext = true;
                if (wrongCodes >= CodesBeforeModel)
                    slot.ShowModel(stays: wrongCodes > CodesBeforeModel);
                yield return Tell(slot.Digit);
                yield return Wait.Seconds(0.3f);
                slot.IsNext = false;
            }
        }
        finally
        {
            speaker.IsTalking = false;
        }
    }

    Story Write(LaunchCode code)
    {
        foreach (var slot in display.Slots.Skip(written[code.Number].Count))
        {
            (slot.IsNext, slip, rejections) = (true, null, 0);
            var showings = 0;
            slate.Expect(slot.Digit.Text);
            slate.IsOpen = true;
            if (wrongCodes > CodesBeforeModel)
                slate.ShowModel(withDots: false);
            yield return Offer(
                Wait.Any(slate.Written(), Wait.Until(() => slip != null)),
                () => Speak(SayNext(slot)),
                () => StartRoutine(ShowHow(slot, isFirst: showings++ == 0))
            );
            slate.IsOpen = false;
            using (InputController.Disabled)
                yield return Wait.For(Accept(code, slot));
        }
    }

    Story SayNext(DisplaySlot slot)
    {
        speaker.IsTalking = true;
        yield return Wait.All(Tell(slot.Digit), StartRoutine(slate.Pulse()));
        speaker.IsTalking = false;
    }

    // Who has heard what is written only needs to see how.
    Story ShowHow(DisplaySlot slot, bool isFirst)
    {
        if (isFirst && reading is not { IsRunning: true })
            Tell(slot.Digit);
        yield return Wait.For(slate.WriteBy(Hand));
    }

    // The digit flies up to its window, and is called by its name.
    Story Accept(LaunchCode code, DisplaySlot slot)
    {
        if (slip == null)
            Hit();
        Note(DeedOf(code, written[code.Number].Count), slip ?? slot.Digit.Text);
        if (slip == null && display.Slots.All(other => other == slot || other.IsRight))
            Right();
        Sounds.SFX_Lock_Robot.Play();
        written[code.Number].Add(slate.Strokes);
        slate.Glow();
        yield return Wait.Seconds(0.4f);
        Sounds.SFX_ElectricDisappear.Play();
        yield return Wait.For(slate.FlyTo(slot.Object.Position.AsVector2(), size: 0.3f));
        slot.Accept(slip ?? slot.Digit.Text);
        slot.IsNext = false;
        var name = slot.IsRight ? Tell(slot.Digit) : Wait.Frame;
        // The next one can be written meanwhile.
        if (slot == display.Slots[^1])
            yield return Wait.All(Guide.Finishes(), name);
    }

    // Another digit stays until the code is whole. What nobody can read is written once more.
    Story Doubt(Reading looksLike)
    {
        if (looksLike.Text is [>= '0' and <= '9'] other)
        {
            (slip, Guide.IsHeldBack, display.IsLit) = (other, false, false);
            yield break;
        }
        Miss(isTold: false);
        Sounds.SFX_Incorrect.Play();
        speaker.Light(isRight: false);
        var strokes = slate.Strokes.Count;
        var writesOn = Wait.Until(() => slate.Strokes.Count != strokes || slate.IsRight);
        yield return Wait.Any(writesOn, Say(Sounds.Speaker_Unknown));
        speaker.Light(null);
        if (writesOn.IsOver)
            yield break;
        Sounds.FinalSFX_FastZing_2.Play();
        StartRoutine(slate.Wipe());
        if (++rejections >= RejectionsBeforeModel)
            slate.ShowModel(withDots: true);
        Say(
            rejections switch
            {
                1 => Sounds.Astronaut_WriteNeatly,
                2 => Sounds.Astronaut_TryAgain,
                _ => Sounds.Astronaut_Trace,
            }
        );
    }

    // Each digit is called by its own name, and what differs shakes. Then the code is read again. Meanwhile there is
    // nothing to write on.
    Story CompareAndWriteAgain(LaunchCode code)
    {
        wrongCodes++;
        Miss(isTold: false);
        for (var place = 0; place < display.Slots.Count; place++)
            Forget(DeedOf(code, place));
        written[code.Number].Clear();
        using (InputController.Disabled)
        {
            Sounds.SFX_ShutterClose.Play();
            slate.MoveTo(MoonBase.Slate + below, 0.5f).Eased(Ease.InBack);
            speaker.IsTalking = true;
            foreach (var slot in display.Slots)
            {
                slot.Shine(true);
                yield return Tell(LaunchCode.ClipOf(int.Parse(slot.AcceptedGesture)));
                slot.Shine(false);
            }
            Sounds.NewAudio_window_jiggle.Play();
            foreach (var slot in display.Slots)
                if (!slot.IsRight)
                    slot.Shake();
            speaker.Light(isRight: false);
            yield return Say(Sounds.Speaker_IncorrectCode);
            speaker.Light(null);
            foreach (var slot in display.Slots)
                slot.Clear();
            yield return Wait.Seconds(0.4f);
            yield return Wait.For(Read());
        }
        yield return Wait.For(BringSlate());
        yield return Wait.For(Write(code));
    }

    Story BringSlate()
    {
        Sounds.SFX_ShutterOpen.Play();
        yield return slate.MoveTo(MoonBase.Slate, 0.5f).Eased(Ease.OutBack);
    }

    Story ReadAgain()
    {
        if (slate.IsOpen)
            yield return Speak(Listen());
    }

    // Whoever asks while the loudspeaker reads, or is about to, hears it once.
    Routine Speak(Story digits) => reading is { IsRunning: true } ? reading : reading = StartRoutine(digits);

    Story Listen()
    {
        speaker.IsTalking = true;
        // Who has begun to write has heard enough.
        foreach (var slot in display.Slots)
            if (!slate.HasInk)
                yield return Tell(slot.Digit);
        speaker.IsTalking = false;
    }

    void PointToSlate()
    {
        if (!slate.IsOpen)
            return;
        if (++displayTaps % TapsBeforeShowing == 0)
            StartRoutine(slate.ShowHow(Hand));
        else
        {
            if (displayTaps <= TimesTold && !Ducking.IsAnyoneHeard())
                Say(Sounds.Astronaut_WriteHere);
            StartRoutine(slate.Pulse());
        }
    }
}

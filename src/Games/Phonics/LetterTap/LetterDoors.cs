/*
 * Runs the letters one after another: PlayLevels builds a row of word doors, lets the child open
 * them all, brings the big door for tracing, and ends with the subclass's Victory. A subclass sets
 * the scene and calls CastDoors, which has to run before PlayLevels, as it makes the doors and
 * traceDoor. NoteFound, PresentShadow and DoorComplete are there for doors to report back.
 * DoorComplete raises completedDoors, the count on which OpenDoors waits and which tells when the
 * row is finished.
 */
using Sounds = Corvanta.Dovodizudud.LetterTap.LetterTapAudioDB.Clips;

namespace Corvanta.Dovodizudud.LetterTap;

/// <summary>For each letter a row of doors with a word behind each, and then a big door on which it is painted.</summary>
abstract partial class LetterDoors(string? look, string paper) : GameController(look, paper)
{
    const float RowWidth = 15;
    const float DoorPitch = 3.65f;

    readonly List<WordDoor> doors = [];
    bool knowsShadows;

    public sealed override string Pillar => "Literacy";

    public sealed override IEnumerable<StandardCurriculumData> BehindDoors(Question question) =>
        question.Parts.Where(word => word.Text != "");

    /// <summary>The child has found out who is behind it, and will hear the word.</summary>
    public void NoteFound(Door door) => Note(DeedOf(door));

    /// <summary>A door's word has been revealed.</summary>
    public void DoorComplete()
    {
        // The count is raised before it is compared, so in a row of one the only door ends the row
        // and no visitor is sent.
        if (++completedDoors == DoorsInPlay.Count)
            DoorsInPlay.ForEach(door => door.DisableDoor());
        else if (completedDoors == 1)
            SendVisitor();
    }

    /// <summary>It stands open. The first time, a child may not know that there is more to see.</summary>
    public void PresentShadow(Door door)
    {
        // Only the first call can speak, and only if both numbers are 0, that is at the first
        // letter with no door completed.
        if (!knowsShadows && activeLevel + completedDoors == 0)
            Announce(Sounds.WhoIsThat, unless: () => door.ActiveState != Door.State.Opened || door.IsTelling);
        knowsShadows = true;
    }

    /// <summary>Doors, dark and camera, in front of the scenery.</summary>
    protected void CastDoors(IEnumerable<DoorPaper> small, DoorPaper big)
    {
        Put("Camera", GameCamera);
        Put("Dark", DarkBackground);
        foreach (var door in small)
            doors.Add(Put("Door", new WordDoor(this, door)));
        doors.ForEach(door => door.Object.IsOn = false);
        traceDoor = Put("Tracing door", new TraceDoor(this, big), Screen.Spot(960, 1090))
            .Sized(Configuration.doorSmallScale);
        traceDoor.Object.IsOn = false;
    }

    protected sealed override Story PlayLevels()
    {
        Guide.Add(
            Moment.Again,
            "AgainOpen",
            () => DoorsInPlay.Exists(static door => door.ActiveState == Door.State.Opened),
            isAlone: true
        );
        Guide.Add(Moment.Right, "RightPainted", () => Guide.Phase == Moment.Paint, isAlone: true);
        for (; activeLevel < Configuration.Levels.Count; activeLevel++)
        {
            // From the second letter on, the big door of the letter before has to leave before a
            // new row is built. Nothing here sends it away after the last letter, so Victory can
            // still use it.
            if (traceDoor.Object.IsOn)
                yield return Wait.For(SendBigDoorAway());
            yield return Wait.Seconds(Configuration.delayBeforeStart);
            BuildRow();
            // OpenDoors begins the level itself once the doors have come; with none to open, it is
            // begun here instead.
            if (completedDoors < DoorsInPlay.Count)
                yield return Wait.For(OpenDoors());
            else
                Begin(Level);

            yield return Wait.For(BringBigDoor());
            yield return Wait.For(OpenTracingMode());
            CompleteQuestion();
            yield return Wait.For(traceDoor.Admire());
            if (!IsHelped)
                Guide.Say(Moment.Right);
            yield return Wait.For(traceDoor.HandleCompleteSequence(Level));
            yield return Wait.RealSeconds(Configuration.traceDoorClosingDelay);
        }
        yield return Wait.For(Victory());
    }

    /// <summary>After the last letter.</summary>
    protected abstract Story Victory();

    protected sealed override void SoundDot()
    {
        base.SoundDot();
        Sounds.ScaleUp.Play();
    }

    /// <summary>Doors have come, or are leaving.</summary>
    protected virtual void Hum(bool isOn) { }

    Story OpenDoors()
    {
        SayTask();
        yield return Wait.For(BringDoors());

        Begin(Level);
        DoorsInPlay.ForEach(door => door.EnableDoor());
        StartRoutine(StirInTurn());
        // Offer gets a fresh NextFind each round, as each one waits for the count to pass the
        // value it had at the call.
        while (completedDoors < DoorsInPlay.Count)
            yield return Offer(NextFind(), PulseDoors, TapWithHand);
        yield return Wait.For(SendDoorsAway());
    }

    // Another door has been opened, and has told what is behind it.
    Beat NextFind()
    {
        var before = completedDoors;
        return Wait.Until(() => completedDoors > before);
    }

    // Out of sight.
    void BuildRow()
    {
        var row = ShuffleForLevel(doors).Take(Level.Parts.Count).ToList();
        // At full size 15 / 3.65, about 4.1 doors, fit. Four keep size 1; five shrink to 0.82 and
        // stand 3 units apart, from x = -6 to 6. An empty row divides by zero, which for floats
        // gives infinity, so Min still returns 1.
        var size = Math.Min(1, RowWidth / DoorPitch / row.Count);
        InitLevel(row);
        foreach (var (i, door) in row.Index())
        {
            door.Sized(size).Object.IsOn = false;
            door.Object.Position = new Vector3((i - (row.Count - 1) / 2f) * DoorPitch * size, Screen.Spot(0, 915).Y, 0);
        }
    }

    Story BringDoors()
    {
        Hum(true);
        foreach (var door in DoorsInPlay.Cast<WordDoor>())
        {
            door.Object.IsOn = true;
            yield return door.Appear();
            if (IsOpen(door))
                door.StandOpen();
        }
    }

    Story SendDoorsAway()
    {
        // ToArray starts all the tweens now, each door 0.06 seconds after the one before. Left
        // lazy, they would start only at Wait.All, after the delay.
        var leaving = DoorsInPlay.Cast<WordDoor>().Select((door, i) => door.Away(after: 0.06f * i)).ToArray();
        Hum(false);
        Sounds.DoorTransition.Play();
        Tween.Rest(this, 0.3f).Then(() => Sounds.DoorAway.Play());
        yield return Wait.RealSeconds(Configuration.delayBeforeTracing);
        yield return Wait.All(leaving);
    }

    Story BringBigDoor()
    {
        traceDoor.SetLetter(Level.Wanted.Text);
        traceDoor.SetSprites([.. DoorsInPlay.Select(door => door.Curriculum.Image)]);
        Onlookers.ForEach(onlooker => onlooker.LookAt(Vector2.Zero));
        Sounds.BigDoorAppear.Play();
        yield return traceDoor.Doorway.Appear(0.8f);
        Hum(true);
    }

    Story SendBigDoorAway()
    {
        Sounds.TraceDoorAway.Play();
        yield return traceDoor.Doorway.Away(0.8f);
        traceDoor.Object.IsOn = false;
        Hum(false);
    }
}

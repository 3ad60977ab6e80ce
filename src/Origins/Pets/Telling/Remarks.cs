namespace Corvanta.PetRoom;

/// <summary>
/// While nobody needs anything, Pellix tells of what the bunnies do, and what a child could try. So it learns to know them
/// apart. Whoever does not answer three times may watch in peace.
/// </summary>
public sealed class Remarks(PetManager room) : Component
{
    const float Breath = 6;
    const float LongestSilence = 8;
    const float BetweenIdeas = 34;
    const int Remembered = 4;

    // After a while, a child is at home there, and may watch in peace.
    const float Beginning = 240;
    const float Calm = 1.8f;

    readonly Queue<string> told = [];
    readonly List<(string Line, Func<IPlaced?> Thing)> ideas =
    [
        ("TryPat", () => null),
        ("TryBall", () => room.Ball),
        ("TryStroke", () => null),
        ("TryPaint", () => room.Shed.Board),
        ("TryCloud", () => Find.First<Cloud>()),
    ];
    double begun;
    double lastIdea;
    double lastWave;

    float Pace => Clock.Time - begun < Beginning ? 1 : Calm;

    /// <summary>If it is time for a word about it.</summary>
    public void Note(Bunny bunny, string deed)
    {
        var what = PetSounds.Deeds.Find($"{bunny.Name}.{deed}")?.Name ?? deed;
        if (
            !room.IsInGame
            || room.Dialogue.IsKeptSilent
            || room.Dialogue.Silence < Pace * Breath
            || told.Contains(what)
            || !PetSounds.HasWordsFor(bunny, deed)
        )
            return;
        told.Enqueue(what);
        if (told.Count > Remembered)
            told.Dequeue();
        room.Dialogue.Tell(bunny, deed);
    }

    protected override void Update()
    {
        if (!room.IsInGame)
            lastIdea = begun = Clock.Time;
        else if (room.Dialogue.Silence < Breath)
            return;
        else if (room.Dialogue.IsKeptSilent)
        {
            // Somebody waves to a child that only watches.
            if (Clock.Time - lastWave > Patience.BetweenBreaths)
                Wave();
        }
        else if (Clock.Time - lastIdea > Pace * BetweenIdeas && ideas.Count > 0 && !room.Ball.IsInPlay)
            HaveIdea();
        else if (room.Dialogue.Silence > Pace * LongestSilence)
            Greet();
    }

    void HaveIdea()
    {
        lastIdea = Clock.Time;
        var idea = Chance.Pick(ideas);
        ideas.Remove(idea);
        room.Dialogue.Play(idea.Line);
        if (idea.Thing() is { } thing)
            room.Dialogue.Nod(thing);
        else
            Wave();
    }

    void Greet()
    {
        if (Wave() is { } bunny)
            room.Dialogue.Tell(bunny, "wave");
        else if (room.Bunnies.FirstOrDefault(bunny => bunny.IsAsleep) is { } sleeper)
            room.Dialogue.Tell(sleeper, "sleep");
    }

    // Where the child sees it best.
    Bunny? Wave()
    {
        if (room.FreeBunnies.OrderBy(bunny => bunny.Meadow.Index).FirstOrDefault() is not { } bunny)
            return null;
        lastWave = Clock.Time;
        bunny.Begin(bunny.Wave());
        return bunny;
    }
}

namespace Corvanta.Kit;

/// <summary>What a scene does unlike most others, and means to: whoever judges it does not take that for a fault.</summary>
public enum Habit
{
    /// <summary>Only testers come here.</summary>
    ServesTesters,

    /// <summary>There is nothing to answer.</summary>
    AsksNothing,

    /// <summary>Several questions are open at the same time.</summary>
    AsksTogether,

    /// <summary>What it wants is seen by its outline, before it is named.</summary>
    AsksByShape,

    /// <summary>It says at the beginning what it wants, and what it is led to speaks when it gets there.</summary>
    AsksOnTheWay,

    /// <summary>The child answers what it likes.</summary>
    LetsChoose,

    /// <summary>A question wants several things together.</summary>
    WantsSeveral,

    /// <summary>It tells stories, names whatever was touched, or reads whatever has been laid.</summary>
    TellsMore,

    /// <summary>What comes next is only heard, and what was found before is still seen.</summary>
    NamesFirst,

    /// <summary>Others still stir while what is wanted is named again.</summary>
    StirsOthers,

    /// <summary>Each touch lights something up at once, and its word waits for its turn.</summary>
    LightsUpAtOnce,

    /// <summary>Words drive, swim or fly by.</summary>
    KeepsMoving,

    /// <summary>Whoever lets something right run past has missed it.</summary>
    RunsPast,

    /// <summary>One thing that is taught rides on another.</summary>
    CarriesOthers,

    /// <summary>What was not taken stays where it fell.</summary>
    LeavesLying,

    /// <summary>Some of what it wants lies in its place from the beginning.</summary>
    LaysSome,

    /// <summary>There are numbers on its places, too.</summary>
    NumbersPlaces,

    /// <summary>Whoever is touched sets off, and may meet an answer.</summary>
    SetsOff,

    /// <summary>Whoever stops has said how many it thinks: each tap counts.</summary>
    CountsAlong,

    /// <summary>Nobody shows a new child how it is played.</summary>
    BeginsAtOnce,

    /// <summary>What the child steers may run into something wrong on its way, and does not say again what it has.</summary>
    IsSteered,
}

/// <summary><c>[Habits(Habit.TellsMore)]</c>. A class has those of its base, too.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true)]
public sealed class HabitsAttribute(params Habit[] habits) : Attribute
{
    public IReadOnlyList<Habit> Habits => habits;
}

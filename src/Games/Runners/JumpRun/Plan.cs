namespace Corvanta.Games.Runners.JumpRun;

/// <summary>What the figure can meet.</summary>
enum Kind
{
    Answer,

    /// <summary>Another one, to be let pass.</summary>
    Other,
    Hurdle,
}

/// <summary>Decides what comes next. Whoever has trouble with something meets less of it.</summary>
abstract class Plan(Kind first)
{
    const int MostBumps = 3;
    const int MissesUntilOnlyAnswersCome = 3;

    int count;
    bool hasCaughtBreath;

    /// <summary>Hurdles that the figure has run into.</summary>
    public int Bumps { get; set; }

    /// <summary>Others that it has landed on since the last right one.</summary>
    public int Misses { get; set; }

    /// <summary>Between two hurdles there is always something to catch.</summary>
    public Kind Next()
    {
        var kind = ++count switch
        {
            1 => first,
            2 or 3 => Kind.Answer,
            _ when Misses >= MissesUntilOnlyAnswersCome => Kind.Answer,
            _ => Draw(),
        };
        if (kind == Kind.Hurdle && count > 1 && (!hasCaughtBreath || Bumps >= MostBumps))
            kind = Kind.Answer;
        hasCaughtBreath = kind == Kind.Answer || hasCaughtBreath && kind == Kind.Other;
        return kind;
    }

    protected abstract Kind Draw();
}

/// <summary>Of ten that come, six are answers, two are hurdles, and two are others.</summary>
sealed class MixedPlan() : Plan(Kind.Hurdle)
{
    protected override Kind Draw() =>
        RandomGenerator.Range(0, 10) switch
        {
            < 6 => Kind.Answer,
            < 8 => Kind.Hurdle,
            _ => Kind.Other,
        };
}

/// <summary>
/// To be told apart, they take turns: never two others in a row, and never three answers before the next other. Before
/// that, a hurdle may come.
/// </summary>
sealed class EvenPlan(bool hasHurdles) : Plan(hasHurdles ? Kind.Hurdle : Kind.Answer)
{
    // As many have come before the first draw.
    int answers = 2;
    Kind last = Kind.Answer;

    protected override Kind Draw()
    {
        if (last == Kind.Other || last == Kind.Answer && answers < 2 && RandomGenerator.Range(0, 8) < 4)
        {
            answers++;
            return last = Kind.Answer;
        }
        if (hasHurdles && last != Kind.Hurdle && RandomGenerator.Range(0, 2) == 0)
            return last = Kind.Hurdle;
        answers = 0;
        return last = Kind.Other;
    }
}

/// <summary>What is wanted never comes alone, and only hurdles lie between.</summary>
sealed class PairPlan() : Plan(Kind.Hurdle)
{
    protected override Kind Draw() => RandomGenerator.Range(0, 10) < 2 ? Kind.Hurdle : Kind.Answer;
}

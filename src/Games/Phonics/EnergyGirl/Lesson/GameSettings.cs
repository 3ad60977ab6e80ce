namespace Corvanta.Dovodizudud.EnergyGirl;

/// <summary>What the words of a game are made of.</summary>
public enum Curriculums
{
    Phoneme,

    /// <summary>Two halves, which slide together.</summary>
    Blends,
}

/// <summary>The mode of the game. Each lesson sets it anew.</summary>
public static class GameSettings
{
    public static ref Curriculums Curriculum => ref Theatre.Keep<State>().Curriculum;

    sealed class State
    {
        public Curriculums Curriculum;
    }
}

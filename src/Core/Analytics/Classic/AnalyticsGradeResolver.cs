namespace Corvanta.AnalyticsSystem.Zadarid;

/// <summary>Turns the stages "a" to "f" into the grades "1" to "6", and leaves any other text as it is.</summary>
public interface IAnalyticsGradeResolver
{
    string ResolveGrade(string stage);
}

/// <inheritdoc cref="IAnalyticsGradeResolver"/>
public sealed class AnalyticsGradeResolver : IAnalyticsGradeResolver
{
    public string ResolveGrade(string stage) => stage is [>= 'a' and <= 'f'] ? $"{stage[0] - 'a' + 1}" : stage;
}

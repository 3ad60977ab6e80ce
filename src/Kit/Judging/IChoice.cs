namespace Corvanta.Kit;

/// <summary>Something that a child can answer with. The kit judges it, and tells it how to help a child that has erred.</summary>
public interface IChoice : IPlaced
{
    /// <summary>What it stands for. Of two that stand for the same, either is right.</summary>
    StandardCurriculumData Means { get; }

    /// <summary>For a thing that has a way of its own to be pointed out, or to step back.</summary>
    void Show(Help help) => Emphasis.Show(Object, help);
}

/// <summary>What a choice does for a child that has erred, until the question is over.</summary>
public enum Help
{
    None,

    /// <summary>It is the one, and calls.</summary>
    PointOut,

    /// <summary>It isn't, and steps back.</summary>
    StepBack,
}

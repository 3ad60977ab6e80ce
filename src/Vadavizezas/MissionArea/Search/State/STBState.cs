namespace Corvanta.MissionArea.SpotTheBot;

/// <summary>The bot that the child is dealing with, and the games that it offers. It outlives the scene.</summary>
public sealed class STBState
{
    List<STBOptionController> options = [];

    public static STBState Instance => Theatre.Keep<Holder>().Current;

    /// <summary>None once it is destroyed.</summary>
    public StageObject? SelectedBot
    {
        get => field.OrNone();
        set;
    }

    /// <summary>What is read is a copy.</summary>
    public List<STBOptionController> Options
    {
        get => [.. options];
        set => options = value;
    }

    public int OptionCount => options.Count;

    /// <summary>Begins again with an empty one.</summary>
    public static void CreateInstance() => Theatre.Keep<Holder>().Current = new();

    public void SetOptions(List<STBOptionController> offered) => options = offered;

    public void ReleaseBot()
    {
        options.Clear();
        SelectedBot = null;
    }

    sealed class Holder
    {
        public STBState Current { get; set; } = new();
    }
}

namespace Corvanta.Stage;

/// <summary>Follows what others have done in this frame.</summary>
interface ISettling
{
    void Settle();
}

/// <summary>Lets canvases and layouts follow, after all late updates.</summary>
sealed class Settling
{
    readonly Roster<ISettling> members = new();

    public Settling() => Theatre.Current.On(FrameStage.Settle, SettleAll);

    public static void Add(ISettling member) => Theatre.Keep<Settling>().members.Add(member);

    public static void Remove(ISettling member) => Theatre.Keep<Settling>().members.Remove(member);

    void SettleAll()
    {
        foreach (var member in members)
            Guard.Run(static member => member.Settle(), member, member);
    }
}

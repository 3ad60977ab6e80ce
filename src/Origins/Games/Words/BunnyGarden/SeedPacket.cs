using Sounds = Corvanta.Games.Words.BunnyGarden.OriginAudioDataDaderIravi;

namespace Corvanta.Games.Words.BunnyGarden;

/// <summary>A packet in the shed. A tap chooses what will grow.</summary>
sealed class SeedPacket(int kind, Action<SeedPacket> chosen) : InteractableObject
{
    public int Kind => kind;

    /// <summary>Calls attention to itself.</summary>
    public void Highlight() => this.PunchScale(0.12f, 0.7f, vibrato: 4);

    protected override void OnCreated()
    {
        base.OnCreated();
        (Draggable, Role) = (false, CueRole.Wanted);
        Object.Add(new SpriteRenderer(GardenScenery.Packets[kind]) { Order = 1 });
    }

    protected override void OnStartPointerDown()
    {
        Sounds.PacketChosen.Play();
        chosen(this);
    }
}

using Corvanta.Dovodizudud.MissionArea.Pouch;
using Corvanta.Look.Screens;

namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>The hammock on two of the wall's hooks, and room for one who lies in it.</summary>
public static class RobinsHammock
{
    const int HookOrder = Depth.Curtains - 2;
    const int GuestOrder = Depth.Curtains - 1;

    public static void PutIn(StageObject room)
    {
        var hooks = room.PutSprite("Hammock", HomeRoomScenery.Hooks, HomeRoomScenery.HammockHook, HookOrder).Object;
        var cloth = hooks.PutSprite("Cloth", HomeRoomScenery.Hammock, default, Depth.Curtains).Object;
        // Whoever looks out over its edge can be touched too: behind the guest is only the hollow.
        Rocks(cloth, new BoxCollider { Size = new(2.7f, 1), Offset = new(0, -1.2f) });
        Rocks(hooks, new BoxCollider { Size = new(2.7f, 0.7f), Offset = new(0, -0.6f) });

        void Rocks(StageObject part, BoxCollider reach)
        {
            part.Add(reach);
            part.Add(new RoomInteractable { TapNameSFX = HomeroomAudioDB.NAME.TapHammock }).OnTouch += () =>
                Dip(cloth, 0.25f);
        }
    }

    /// <summary>From then on the guest goes up and down with the cloth.</summary>
    public static void TakeIn(StageObject room, MACollectableBot guest)
    {
        var cloth = room.Child("Hammock/Cloth")!;
        guest.Object.SetParent(cloth);
        guest.UpdateSortingOrder(GuestOrder);
        Dip(cloth, 0.2f);
    }

    // The cloth gives way below, and its ropes stay on the hooks.
    static void Dip(StageObject cloth, float share)
    {
        Tweens.Of(cloth).Complete();
        cloth.PunchScale(new Vector2(-0.15f, 1) * share, 0.9f, 6);
    }
}

using Corvanta.Look.Cast;
using Corvanta.PetRoom;

namespace Corvanta.MapRoom;

/// <summary>The child's newest bunny looks out of a basket beside the globe. A tap leads to them, or to one that still hides.</summary>
sealed class BunnyBasket(MapRoomHandler room) : Component, IPressed
{
    const float Hidden = -1.2f;

    readonly Actor bunny = new(PetBunnies.All[BunnyList.LatestCaught]) { HasShadow = false };

    public void OnPressed(Pointer pointer)
    {
        Object.PunchTurn(4, 0.7f, vibrato: 5);
        SFXPlayer.Play("Tap");
        if (room.IsLeaving || room.IsPellixOnScreen)
            return;
        room.IsLeaving = PetRoomSceneLoader.LoadSceneIfBunniesAreAvailable();
    }

    /// <summary>The room is shown. A child without bunnies sees no basket yet.</summary>
    public void Open()
    {
        Object.IsOn = PetSaveManager.LoadPetSaveData().AvailableBunnies > 0;
        bunny.Object.LocalPosition = new Vector3(0, Hidden, 0);
        bunny.MoveYTo(0.3f, 0.5f, local: true).Eased(Ease.OutBack).After(1.5f);
        bunny.Play("wave");
    }

    protected override void OnCreated()
    {
        Object.Put("Back", new SpriteRenderer(MapRoomScenery.BasketBack));
        Object
            .Put("Inside", new SortingGroup { Clip = new Box(new(-2, 0.3f), new(2, 4)) })
            .Object.Put("Bunny", bunny)
            .Sized(0.62f);
        Object.Put("Front", new SpriteRenderer(MapRoomScenery.BasketFront));
        Object.Add(new BoxCollider(2.4f, 2.2f) { Offset = new(0, 0.9f) });
        Object.Add(Cue.Tap(CueRole.Exit));
        Object.IsOn = false;
    }
}

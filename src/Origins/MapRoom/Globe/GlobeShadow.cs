namespace Corvanta.MapRoom;

/// <summary>Of the globe, on the wall behind it: as large as that is now, and gone when it is.</summary>
sealed class GlobeShadow(Sphere globe) : Component
{
    public static readonly Vector2 Place = Screen.Spot(986, 630);

    protected override void OnCreated() => Object.Add(new SpriteRenderer(MapRoomScenery.GlobeShadow));

    protected override void LateUpdate() => Object.LocalScale = globe.Object.LocalScale;
}

namespace Corvanta.MapRoom;

/// <summary>The way underground: a zipper in the sea. It opens before the child goes down there, and a worm looks out.</summary>
sealed class Zipper(MapRoomHandler room, GlobeLocation underground) : CountryMark(room, underground)
{
    const float SecondsAPicture = 0.09f;

    readonly SpriteRenderer worm = new(MapRoomScenery.Worm);
    bool isOpen;

    public Story Open()
    {
        if (isOpen)
            yield break;
        isOpen = true;
        SFXPlayer.Play("ZipperOpen");
        yield return Wait.For(Draw(MapRoomScenery.Zipper));
        SFXPlayer.Play("UndWorm");
        worm.Object.IsOn = true;
        yield return worm.ScaleTo(0.6f, 0.3f).Eased(Ease.OutBack);
    }

    public Story Close()
    {
        if (!isOpen)
            yield break;
        isOpen = false;
        yield return worm.ScaleTo(0, 0.2f);
        worm.Object.IsOn = false;
        SFXPlayer.Play("ZipperClose");
        yield return Wait.For(Draw(MapRoomScenery.Zipper.Reverse()));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Picture.Sprite = MapRoomScenery.Zipper[0];
        Object.Put("Worm", worm, new Vector2(0, 0.1f)).Object.LocalScale = new Vector3(0, 0, 1);
        worm.Object.IsOn = false;
        Object.Add(new BoxCollider(1.1f, 1.9f));
    }

    Story Draw(IEnumerable<Sprite> pictures)
    {
        foreach (var picture in pictures)
        {
            Picture.Sprite = picture;
            yield return Wait.Seconds(SecondsAPicture);
        }
    }
}

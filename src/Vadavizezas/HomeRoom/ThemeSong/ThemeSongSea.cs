/*
 * Plays the verse from 1.5 to 11.9 seconds. The waves, the boat and its sailor hang on one sea
 * object seven units down, which rises as a whole at 6.2, while Pellix belongs to the Set and does
 * not rise with it. Fly does not wait, so each flight of 2 seconds has to fit before the next At:
 * 4.1 to 6.1, 6.2 to 8.2, 8.25 to 10.25.
 */
using Corvanta.Look;
using Corvanta.Look.Screens;

namespace Corvanta.Dovodizudud.ThemeSong;

/// <summary>"Fly, fly, little bird, over hill and sea."</summary>
[Scene(nameof(ThemeSongSea))]
public sealed class ThemeSongSea() : ThemeSongPicture(Begins, ends: ThemeSongTree.Begins)
{
    public const float Begins = 1.5f;

    StageObject sea = null!;
    SpriteRenderer boat = null!;
    Actor pellix = null!;
    Actor sailor = null!;

    protected override void Cast()
    {
        sea = new StageObject("Sea", Set) { LocalPosition = new Vector3(0, -7, 0) };
        // As high as the houses: nobody lives in the water.
        PutWave(690, 0.5f).Colour = "#C8DCE8";
        boat = PutProp(ThemeSongScenery.Boat, 1250, 860);
        // Keeping the local numbers, not the place in the world, puts the boat seven units down
        // for now, and at its given spot once the sea has risen to 0.
        boat.Object.SetParent(sea, keepWorldPlace: false);
        sailor = boat.Object.Put(
            "Sailor",
            new Actor(Look.Cast.Bots.Front).Wear("coral sailor"),
            new Vector2(-0.5f, 0.4f)
        );
        PutWave(930, -0.5f);
        pellix = PutPellix(620, 960);
    }

    protected override Story Act()
    {
        // From -5 by 10 and back, the boat rocks evenly about level, in time with the waves' 1.03
        // seconds.
        boat.Object.LocalAngle = -5;
        boat.TurnBy(10, 1.03f).Eased(Ease.InOutSine).ThereAndBack().Forever();
        yield return At(2.3f);
        pellix.Play("wave");
        yield return At(4.1f);
        Fly(900, 640);
        yield return At(6.2f);
        Fly(1500, 620);
        sea.MoveYTo(0, 1, local: true).Eased(Ease.OutCubic);
        yield return At(8.25f);
        sailor.Play("wave");
        boat.MoveBy(new Vector2(-1.5f, 0), 3.5f, local: true);
        pellix.FacesLeft = true;
        Fly(440, 720);
        yield return At(10.3f);
        pellix.FacesLeft = false;
        pellix.Play("point");
        yield return sailor.Play("cheer");
    }

    void Fly(float x, float y)
    {
        pellix.HasShadow = false;
        pellix.Play("fly");
        Leap(pellix, x, y, seconds: 2, height: 0.6f, hops: 4);
    }

    SpriteRenderer PutWave(float y, float swing)
    {
        var wave = PutProp(ThemeSongScenery.Wave, 960, y);
        wave.Object.SetParent(sea, keepWorldPlace: false);
        wave.MoveBy(new Vector2(swing, 0.08f), 1.03f, local: true).Eased(Ease.InOutSine).ThereAndBack().Forever();
        return wave;
    }
}

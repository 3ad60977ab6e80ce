/*
 * Plants five stems, each with two animators: one nods steadily, the other holds a deep bow whose
 * weight Update sets from noise. Until OnFirstFrame has filled winds, Update has nothing to do.
 */
namespace Corvanta.Tools;

/// <summary>Flowers that nod to a tune, and over that bow in a wind that comes and goes along the shelf.</summary>
sealed class Flowers : Component
{
    const int Count = 5;

    static readonly KeyedClip nod = new KeyedClip("Nod").Turn((0, -6), (0.6f, 6), (1.2f, -6)).Looping();
    static readonly KeyedClip bow = new KeyedClip("Bow").Turn((0, -62), (0.3f, -54), (0.6f, -62)).Looping();

    readonly List<Animator> winds = [];

    protected override void OnFirstFrame()
    {
        for (var i = 0; i < Count; i++)
        {
            var stem = Object.Put("Flower", new SpriteRenderer(TricksScenery.Stem), new Vector2(i * 0.7f, 0)).Object;
            // A child of the stem, so it swings along with it.
            stem.Put("Blossom", new SpriteRenderer(TricksScenery.Blossom) { Order = 1 }, new Vector2(0, 0.85f));
            stem.Add(new Animator(StateChart.Of(nod)));
            winds.Add(stem.Add(new Animator(StateChart.Of(bow)) { Weight = 0 }));
        }
    }

    protected override void Update()
    {
        // Noise up to 0.375 gives no bow, and 0.5 gives a weight of 0.3. Each flower meets the
        // same noise about 0.21 seconds after its neighbour (0.15 / 0.7), which makes the wind
        // travel.
        for (var i = 0; i < winds.Count; i++)
            winds[i].Weight = Math.Max(0, 2.4f * Noise.At((float)Clock.Time * 0.7f - i * 0.15f) - 0.9f);
    }
}

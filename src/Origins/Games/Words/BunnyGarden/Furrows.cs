using Corvanta.PerfectTracingTool;
using Sounds = Corvanta.Games.Words.BunnyGarden.OriginAudioDataDaderIravi;

namespace Corvanta.Games.Words.BunnyGarden;

/// <summary>
/// What grows along the letters: a sprout wherever the child has led the seed, and in the end whatever was in the packet.
/// It lies on the object of the tracing tool.
/// </summary>
sealed class Furrows(PerfectTracingMain tracing) : Component
{
    // Between the line and its marker.
    const int FirstOrder = 40;
    const float OrdersInUnit = 5;
    const float Apart = 0.52f;

    readonly List<SpriteRenderer> plants = [];
    SegmentTrace? stroke;
    float sown;
    float size;
    int kind;

    /// <summary>Clears the soil for the next word.</summary>
    /// <param name="packet">What was in it.</param>
    /// <param name="plantSize">Long words have small letters.</param>
    public void Prepare(int packet, float plantSize)
    {
        plants.ForEach(plant => plant.Object.Destroy());
        plants.Clear();
        (kind, size, stroke) = (packet, plantSize, null);
    }

    /// <summary>In the letters of an earlier visit.</summary>
    public void SowWritten()
    {
        foreach (var done in tracing.Written)
            GoOnTo(done);
    }

    /// <summary>All plants reach the next stage, in no order.</summary>
    public Beat Grow(int stage) =>
        Wait.All([.. plants.Select(plant => StartRoutine(Grow(plant, stage, Chance.Range(0, 0.5f))))]);

    /// <summary>Whatever stands to the left of this is gone.</summary>
    public void EatUpTo(float x)
    {
        foreach (var plant in plants.FindAll(plant => plant.Object.Position.X < x))
        {
            plants.Remove(plant);
            if (plants.Count % 3 == 0)
                Particles.Burst(ParticleKind.Leaves with { Burst = 3 }, plant.Object.Position.AsVector2());
            plant.ScaleTo(0, 0.15f).Eased(Ease.InBack).Then(plant.Object.Destroy);
        }
    }

    protected override void Update()
    {
        if (tracing.Segment != stroke)
            GoOnTo(tracing.Segment);
        Sow(upTo: stroke?.Done ?? 0);
    }

    void GoOnTo(SegmentTrace? next)
    {
        Sow(upTo: stroke?.Length ?? 0);
        (stroke, sown) = (next, 0.3f * Apart);
    }

    void Sow(float upTo)
    {
        for (; stroke != null && sown <= upTo; sown += Apart * size)
        {
            var place = stroke.PointAt(sown);
            var order = FirstOrder + (int)((4 - place.Y) * OrdersInUnit);
            var plant = Object.Put("Plant", new SpriteRenderer(GardenScenery.Plant(kind, 1)) { Order = order }, place);
            plants.Add(plant.Sized(0.01f));
            plant.ScaleTo(1.05f * size, 0.3f).Eased(Ease.OutBack);
            Sounds.Sprouts.Play();
        }
    }

    Story Grow(SpriteRenderer plant, int stage, float delay)
    {
        yield return Wait.Seconds(delay);
        yield return plant.ScaleTo(new Vector2(1.2f, 0.5f) * size, 0.12f);
        plant.Sprite = GardenScenery.Plant(kind, stage);
        yield return plant.ScaleTo(0.86f * size, 0.45f).Eased(Ease.OutBack);
    }
}

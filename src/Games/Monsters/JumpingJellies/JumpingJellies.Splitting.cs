using Sounds = Corvanta.Games.Monsters.JumpingJelliesGame.JumpingJelliesAudioDB.NAME;

namespace Corvanta.Games.Monsters.JumpingJelliesGame;

// What a tap does, with any number of fingers at once.
public sealed partial class JumpingJellies
{
    // So far beside a jelly, a small finger still means it; and so far it has meant one that hopped away.
    const float Forgiven = 0.45f;

    // Bumps among jellies are heard so often in one game; after that they would only get on everybody's nerves.
    const int MostBumps = 60;
    const float BetweenBumps = 0.12f;
    const float BetweenPops = 0.35f;

    const float CrowdReach = 1.7f;
    const float BetweenNeighbours = 0.12f;
    const float BlastReach = 3.5f;
    const float BlastSpeed = 5;

    static readonly Vector2[] corners = [new(1, 1), new(1, -1), new(-1, -1), new(-1, 1)];

    readonly List<Stain> stains = [];
    int swelling;
    int splats;
    int bumps;
    double lastBump;

    void Touch(Slime slime)
    {
        Sounds.Tap.Play();
        if (slime is not Jelly jelly)
            return;
        StartRoutine(Split(jelly));
        if (DoneBy == Doer.Hand)
            StartRoutine(PopAlong(jelly));
        else
        {
            hasTapped = true;
            Advance();
        }
    }

    // Where nobody is there to tap them, all that are as big burst along with the one that the hand has tapped.
    Story PopAlong(Jelly first)
    {
        var others = jellies.FindAll(jelly => jelly != first && jelly.IsSmall == first.IsSmall);
        yield return LetGuideFinish();
        foreach (var other in others)
        {
            yield return Wait.Seconds(BetweenPops);
            if (jellies.Contains(other) && other.IsAwaited)
                StartRoutine(Split(other, isTapped: false));
        }
    }

    Story Split(Jelly jelly, bool isTapped = true)
    {
        jelly.Hold();
        Hit();
        // The last small ones are as good as gone.
        if (jellies.TrueForAll(each => each.IsSmall && !each.IsFree))
            Right();
        if (isTapped)
        {
            jelly.Show(Feeling.Startled);
            yield return LetGuideFinish();
        }
        swelling++;
        Bodies.Pace = 0.5f;
        // In quick taps the same word would never be finished.
        if (!isTapped)
            jelly.Item?.Audio.PlayAside();
        else if (!AudioHandler.IsCurriculumPlaying())
            jelly.Item?.Audio.PlayCurriculum();
        yield return Wait.For(jelly.Swell());
        if (--swelling == 0)
            Bodies.Pace = 1;

        Burst(jelly);
        if (!jelly.IsSmall)
        {
            foreach (var corner in corners)
                Scatter(jelly, corner);
            Guide.Praise();
        }
        else if (isTapped)
            StartRoutine(PopNeighbours(jelly.Middle));
        BlowAway(jellies, jelly.Middle);
    }

    // Small ones that crowd together burst together: whoever looks for a crowd is soon through.
    Story PopNeighbours(Vector2 from)
    {
        var crowd = jellies
            .Where(jelly => jelly.IsSmall && jelly.IsAwaited && Vector2.Distance(jelly.Middle, from) < CrowdReach)
            .OrderBy(jelly => Vector2.Distance(jelly.Middle, from))
            .ToList();
        foreach (var jelly in crowd)
        {
            yield return Wait.Seconds(BetweenNeighbours);
            if (jellies.Contains(jelly))
                StartRoutine(Split(jelly, isTapped: false));
        }
    }

    void Burst(Jelly jelly)
    {
        (splats++ % 2 == 0 ? Sounds.SFX_Splat2 : Sounds.splurt).Play();
        Particles.Burst(Drops(jelly.Kind.Hue), jelly.Middle);
        var splat = Put("Splat", new SpriteRenderer(jelly.Kind.Splat) { Order = Slime.BehindFront }, jelly.Middle);
        splat.Sized(0.4f * jelly.Radius).TurnTo(Chance.Range(0f, 360));
        splat
            .ScaleTo(1.1f * jelly.Radius, 0.1f)
            .Eased(Ease.OutBack)
            .Then(splat.ScaleTo(0, 0.3f).Eased(Ease.InQuad))
            .Then(splat.Object.Destroy);
        jellies.Remove(jelly);
        jelly.Object.Destroy();
    }

    // One of four: a medium jelly leaves two sizes of small ones.
    void Scatter(Jelly parent, Vector2 corner)
    {
        var scale =
            parent.Scale == SlimeScale.BigSlime ? SlimeScale.MediumSlime
            : corner.X > 0 ? SlimeScale.SmallSlime1
            : SlimeScale.SmallSlime2;
        var radius = Jelly.RadiusOf(scale);
        var place = Room.Inside(parent.Middle + corner * radius, radius);
        var child = Add(new Jelly(parent.Kind, scale, parent.Item, colours, hops), place);
        child.Release(corner * 2.5f + new Vector2(0, 3.5f));
    }

    static void BlowAway(List<Jelly> neighbours, Vector2 from)
    {
        foreach (var jelly in neighbours)
        {
            var way = jelly.Middle - from;
            var distance = way.Length();
            if (distance is > 0.01f and < BlastReach)
                jelly.Push(way / distance * BlastSpeed * (1.2f - distance / BlastReach) + Vector2.UnitY);
        }
    }

    void Bump(Slime slime)
    {
        if (bumps >= MostBumps || Clock.Time - lastBump < BetweenBumps)
            return;
        (bumps, lastBump) = (bumps + 1, Clock.Time);
        Sounds.bounce.Play();
    }

    void TouchBeside()
    {
        var near = jellies.Concat(guests).Where(jelly => jelly.IsAwaited).MinBy(FromFinger);
        if (near != null && FromFinger(near) < Forgiven)
            near.Press();
        else
        {
            Sounds.Tap.Play();
            Particles.Burst(ParticleKind.Sparks, Input.InWorld);
        }
    }

    static float FromFinger(Jelly jelly) => Vector2.Distance(jelly.Middle, Input.InWorld) - jelly.Radius;
}

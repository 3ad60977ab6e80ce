/*
 * Follows the pointer while it is pressed, and turns on a trigger collider in frames where it
 * moves fast enough. Speed is judged against the place stored a frame earlier, so a press first
 * stores its own. The trail and collider made on creation serve all later steps.
 */
namespace Corvanta.Zadarid;

/// <summary>A finger that cuts: a trail follows it, and what its collider meets while it is quick is cut.</summary>
public sealed class SwipeObject : Component
{
    /// <summary>In units a second.</summary>
    public float minSwipingVelocity { get; init; } = 3.6f;

    Trail trail = null!;
    CircleCollider circleCollider = null!;
    Vector2 previousPosition;
    bool isCutting;

    public void StartCutting()
    {
        isCutting = trail.IsDrawing = true;
        Object.MoveTo(previousPosition = Input.InWorld);
        trail.Clear();
    }

    public void StopCutting() => isCutting = trail.IsDrawing = circleCollider.Enabled = false;

    public void UpdateCut()
    {
        Object.MoveTo(Input.InWorld);
        // At 0.02 seconds a frame, 3.6 units a second asks for more than 0.072 units.
        circleCollider.Enabled = Vector2.Distance(Input.InWorld, previousPosition) > minSwipingVelocity * Clock.Delta;
        previousPosition = Input.InWorld;
    }

    protected override void OnCreated()
    {
        trail = Object.Add(new Trail { IsDrawing = false });
        Object.Add(new Body());
        circleCollider = Object.Add(new CircleCollider(0.25f) { IsTrigger = true, Enabled = false });
    }

    protected override void Update()
    {
        if (Input.PressBegan)
            StartCutting();
        if (isCutting)
            UpdateCut();
        // Comes last, as UpdateCut may just have turned the collider on.
        if (Input.PressEnded)
            StopCutting();
    }
}

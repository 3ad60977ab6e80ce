/*
 * Adds a static call to FrogChoirManager that puts a thing at its parent's origin.
 */
namespace Corvanta.Dovodizudud.FrogChoir;

static class OtherGestures
{
    extension(FrogChoirManager)
    {
        public static void ResetTransformPosition(StageObject thing) => thing.LocalPosition = Vector3.Zero;
    }
}

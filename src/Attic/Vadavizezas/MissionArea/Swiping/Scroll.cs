namespace Corvanta.MissionArea;

/// <summary>The simplest search: one background to drag, until its one bot is found.</summary>
public sealed class Scroll(StageObject background) : Component
{
    const float Limit = 36;

    public Story ScrollRoutine()
    {
        while (true)
        {
            if (Input.IsPressed)
            {
                var x = background.Position.X + Input.Main!.Delta.X / Screen.PixelsPerUnit;
                background.Position = new Vector3(Math.Clamp(x, -Limit, Limit), 0, 0);
            }
            yield return Wait.Frame;
        }
    }

    public void Found() => StopRoutine(nameof(ScrollRoutine));

    /// <summary>A press brings it to the middle. Its object needs a collider, and an animator with the state "Reveal".</summary>
    public sealed class Bot(Scroll scroll, int gameIdx) : Component, IPressed
    {
        /// <summary>The game of the one that was found last.</summary>
        public static ref int staticGameIdx => ref Theatre.Keep<State>().Of(0);

        void IPressed.OnPressed(Pointer pointer)
        {
            Object.Need<Collider>().Enabled = false;
            Object.Need<Animator>().Play("Reveal");
            this.MoveTo(new Vector3(0, 0, -0.1f), 1).Eased(Ease.InOutSine);
            staticGameIdx = gameIdx;
            scroll.Found();
        }

        sealed class State : Pigeonholes;
    }
}

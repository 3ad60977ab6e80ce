namespace Corvanta.Dovodizudud;

/// <summary>Waiting for animators, and moving what they animate. Each begins in the call, waited for or not.</summary>
public static class AnimatorExtensions
{
    extension(Animator animator)
    {
        /// <summary>Fires a trigger, or plays a state, and is over when that has been played or left.</summary>
        public Beat PlayAndWait(
            string trigger,
            float completionThreshold = 1,
            Action? callback = null,
            bool playState = false
        ) =>
            CallingBack(
                animator,
                playState
                    ? animator.Play(trigger, until: completionThreshold)
                    : animator.Fire(trigger, completionThreshold),
                callback
            );

        /// <summary>Is over when the state that it is in after its next step has been played or left.</summary>
        public Beat PlayAndWaitInternal(float completionThreshold = 1, Action? callback = null) =>
            CallingBack(animator, animator.Played(completionThreshold), callback);

        /// <summary>
        /// Hangs it on a pivot at its own place, which can be scaled and moved while its clips go on setting the
        /// same local positions.
        /// </summary>
        public (StageObject Pivot, StageObject RecenterPoint, StageObject? FormerParent) CreateAnimatorPivot()
        {
            var (thing, parent) = (animator.Object, animator.Object.Parent);
            var pivot = new StageObject($"{thing.Name} Animator Pivot", parent);
            if (parent == null)
                pivot.MoveToScene(thing.Scene);
            pivot.LocalPosition = thing.LocalPosition;
            // Those of one sorting order are drawn as they stand among their siblings.
            pivot.SiblingIndex = thing.SiblingIndex;
            var point = new StageObject($"{thing.Name} Recenter Point", pivot) { LocalPosition = -pivot.LocalPosition };
            thing.SetParent(point);
            return (pivot, point, parent);
        }

        /// <summary>Plays a tween of such a pivot, and takes the pivot away again.</summary>
        public Beat Tween(Func<StageObject, Beat> makeTween) => OnPivot(animator, makeTween).Start(animator);

        /// <summary>Scales it about its own place; if asked, back again once the condition holds.</summary>
        public Beat Scale(
            float scale,
            float time,
            Ease? ease = null,
            int loops = 1,
            LoopType loopType = LoopType.Restart,
            bool speedBased = false,
            bool reverseScale = false,
            Func<bool>? reverseScaleWaitCondition = null
        )
        {
            return animator.Tween(pivot => Wait.For(ThereAndPerhapsBack(pivot)));

            Story ThereAndPerhapsBack(StageObject pivot)
            {
                yield return To(pivot, scale);
                if (!reverseScale)
                    yield break;
                if (reverseScaleWaitCondition != null)
                    yield return Wait.Until(reverseScaleWaitCondition);
                yield return To(pivot, 1);
            }

            Stage.Tween To(StageObject pivot, float size)
            {
                var tween = pivot.ScaleTo(size, time).Eased(ease ?? Ease.Default).Looped(loops, loopType);
                return speedBased ? tween.AtSpeed(time) : tween;
            }
        }
    }

    static Beat CallingBack(Animator animator, Beat played, Action? callback)
    {
        return callback == null ? played : Call().Start(animator);

        Story Call()
        {
            yield return played;
            callback();
        }
    }

    static Story OnPivot(Animator animator, Func<StageObject, Beat> move)
    {
        var (pivot, point, formerParent) = animator.CreateAnimatorPivot();
        try
        {
            yield return move(pivot);
        }
        finally
        {
            if (animator.Object is { IsDestroyed: false } thing && thing.Parent == point)
            {
                thing.SetParent(formerParent);
                thing.SiblingIndex = pivot.SiblingIndex;
            }
            pivot.Destroy();
        }
    }
}

namespace Corvanta.Kit;

/// <summary>The rest of a line of a cast: <c>Put("Frog", frog, lily).Sized(1.5f).With(croak)</c>.</summary>
public static class CastExtensions
{
    extension<T>(T member)
        where T : Component
    {
        /// <summary>So many times as large as it is drawn.</summary>
        public T Sized(float size)
        {
            member.Object.LocalScale = new Vector3(size, size, 1);
            return member;
        }

        /// <summary>Adds another component to its object.</summary>
        public T With(Component ability)
        {
            member.Object.Add(ability);
            return member;
        }
    }
}

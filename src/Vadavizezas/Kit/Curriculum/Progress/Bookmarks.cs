namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>The lessons that a child has left in the middle. One that comes again asks the same, and goes on.</summary>
public sealed class Bookmarks : VadavizezasProgressionBase
{
    // What was left long ago is as good as new.
    const int Most = 20;

    public List<LessonMark> Marks = [];

    public static Bookmarks GetInstance() => VadavizezasProgressionDataUtility.Load<Bookmarks>();

    internal LessonMark? In(string lesson) => Marks.Find(mark => mark.Lesson == lesson);

    internal void Put(LessonMark mark)
    {
        Marks = [.. Marks.Where(each => each.Lesson != mark.Lesson).Append(mark).TakeLast(Most)];
        VadavizezasProgressionDataUtility.Save(this);
    }

    internal void Take(LessonMark mark)
    {
        if (Marks.RemoveAll(each => each.Lesson == mark.Lesson) > 0)
            VadavizezasProgressionDataUtility.Save(this);
    }
}

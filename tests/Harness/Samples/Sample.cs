using VEM.Engine;

namespace VEM.Harness;

/// <summary>
/// Shows sample data in screenshots of templates. It fills the surrounding object as the game would, and then hides itself, so that it
/// takes no room.
/// </summary>
public abstract class Sample : Component
{
    protected override void Start()
    {
        Fill();
        Object.SetActive(false);
    }

    protected abstract void Fill();

    /// <summary>Returns the component that this sample fills.</summary>
    protected T Above<T>()
        where T : class => Object.GetInParents<T>() ?? throw new InvalidOperationException($"{Object} stands in no {typeof(T).Name}.");
}

using VEM.Engine;

namespace VEM.Harness;

/// <summary>
/// Fills the part of a template that contains it, as the game would, for pictures of the template. Then it hides, so it takes no room
/// itself.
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

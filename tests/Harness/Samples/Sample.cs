using VEM.Engine;

namespace VEM.Harness;

/// <summary>
/// Fills the part of a template in which it stands with what the game would show there, for pictures of the template. It
/// takes no room itself.
/// </summary>
public abstract class Sample : Component
{
    protected override void Start()
    {
        Fill();
        Object.SetActive(false);
    }

    protected abstract void Fill();

    /// <summary>What it fills.</summary>
    protected T Above<T>()
        where T : class => Object.GetInParents<T>() ?? throw new InvalidOperationException($"{Object} stands in no {typeof(T).Name}.");
}

namespace VEM.Novel;

/// <summary>Draws the content of a <see cref="GraphicObject"/>. Each type of file has its own subclass.</summary>
public abstract class GraphicBody : Component
{
    /// <summary>Whether it is playing an animation that will end.</summary>
    public virtual bool IsAnimating => false;

    protected GraphicObject ParentObject => Object.GetInParents<GraphicObject>()!;

    /// <summary>Called once.</summary>
    /// <param name="asset">Null if it could not be loaded.</param>
    public abstract void Draw(object? asset);

    public virtual void SetSkin(string skin) { }

    /// <summary>Called with the row of every command that draws the object.</summary>
    public virtual void ApplyRow(ScenarioRow row) { }

    public virtual void SetEffectColor(SKColor color) => Object.GetOrAdd<CanvasGroup>().Tint = color;
}

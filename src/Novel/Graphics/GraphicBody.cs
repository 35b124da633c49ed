namespace VEM.Novel;

/// <summary>What is seen of a <see cref="GraphicObject"/>. Each type of file has its own.</summary>
public abstract class GraphicBody : Component
{
    /// <summary>Whether it plays something that will end by itself.</summary>
    public virtual bool IsAnimating => false;

    protected GraphicObject ParentObject => Object.GetInParents<GraphicObject>()!;

    /// <summary>Called once.</summary>
    /// <param name="asset">None when it could not be loaded.</param>
    public abstract void Draw(object? asset);

    public virtual void SetSkin(string skin) { }

    /// <summary>Every command that draws the object hands over its row.</summary>
    public virtual void SetCommandArg(ScenarioRow row) { }

    public virtual void SetEffectColor(SKColor color) => Object.GetOrAdd<CanvasGroup>().Tint = color;
}

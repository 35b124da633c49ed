namespace VEM.SceneManagement;

/// <summary>Marks the model of a screen, of a popup, or of a part of them.</summary>
public interface IModel;

/// <summary>A model that can be disposed of. By default there is nothing to release.</summary>
public abstract class ModelBase : IModel, IDisposable
{
    public virtual void Dispose() { }
}

/// <summary>Marks the view of a screen, of a popup, or of a part of them.</summary>
public interface IView;

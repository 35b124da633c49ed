namespace VEM.SceneManagement;

/// <summary>Marks the model of a screen, of a popup, or of a part of them.</summary>
public interface IModel;

/// <summary>Marks the view of a screen, of a popup, or of a part of them.</summary>
public interface IView;

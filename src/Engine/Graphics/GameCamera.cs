namespace VEM.Engine;

/// <summary>One of the views onto the stage.</summary>
public sealed class GameCamera : Component
{
    /// <summary>Half the height, in units, that the camera sees.</summary>
    public float Size { get; set; } = 400;
    public List<string> Layers { get; } = ["Default", "UI"];
}

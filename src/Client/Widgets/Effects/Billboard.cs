namespace VEM.Widgets;

/// <summary>Turns its object with the main camera, so that it always faces the viewer.</summary>
public sealed class Billboard : Component
{
    /// <summary>Whether the object also copies the camera's tilt.</summary>
    public bool IsMainCamera { get; set; }

    protected override void LateUpdate()
    {
        if (GameCameraManager.Existing is not { } cameras)
            return;
        Quaternion camera = cameras.MainCamera.Place.LocalRotation;
        Quaternion own = Place.LocalRotation;
        Quaternion wanted = new(IsMainCamera ? camera.X : own.X, camera.Y, own.Z, camera.W);
        if (wanted != own)
            Place.LocalRotation = wanted;
    }
}

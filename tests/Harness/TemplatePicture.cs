using VEM.Engine;
using VEM.SceneManagement;

namespace VEM.Harness;

/// <summary>Puts a template with its sample values on the stage, to take a picture of it.</summary>
public static class TemplatePicture
{
    public static void Stand(VirtualHost host, string path)
    {
        Templates.WithSamples = true;
        SceneObject back = new("Back", host.Loop.Stage.Root);
        back.Place.Stretch();
        back.Add(new Shape { Color = new(0x3a, 0x4a, 0x86), ColorBelow = new SkiaSharp.SKColor(0x6d, 0x6f, 0xb0) });
        SceneObject scene = SourceContent.Template(host, path)!.Instantiate(host.Loop.Stage.Root);
        // Switch off the screen's presenter, which would need the shell and the server.
        scene.Get<LifetimeScope>()?.Enabled = false;
    }
}

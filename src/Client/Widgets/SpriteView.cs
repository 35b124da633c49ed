/*
 * Wraps an Image so that other widgets, such as SpriteCounterView with its digits, can swap the
 * picture or tint it. The sprite is kept in the Image alone, with no copy here.
 */
namespace VEM.Widgets;

public class SpriteView : Component, IDisposable
{
    [FromTemplate]
    Image renderComp = null!;

    public Task UpdateRender(string path, bool keepActive) => Task.CompletedTask;

    public Sprite? GetSprite() => renderComp.Sprite;

    public void SetSprite(Sprite? sprite) => renderComp.Sprite = sprite;

    public void UpdateToBlank() { }

    public void UpdateColor(SKColor color) => renderComp.Color = color;

    public void Dispose() { }
}

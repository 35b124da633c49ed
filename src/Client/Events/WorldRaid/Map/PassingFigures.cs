namespace VEM.Events;

static class PassingFigures
{
    /// <summary>Loads a figure, plays one of its animations with the sounds that its events name, and releases the figure.</summary>
    public static async Task PlayOnce(this SkeletonGraphic figure, string path, string animation, CancellationToken stop)
    {
        using IDisposableAsset<SkeletonData>? asset = await AssetWrapper<SkeletonData>.Load(path, stop);
        stop.ThrowIfCancellationRequested();
        if (asset is null)
            return;
        figure.Data = asset.Value;
        using IDisposable clearing = Disposable.Create(() => figure.Data = null);
        bool isOver = false;
        TrackEntry entry = figure.State!.SetAnimation(0, animation, loop: false);
        entry.Event += (_, passed) => GameUtility.PlaySe(passed.Name);
        entry.Complete += _ => isOver = true;
        figure.Update(0);
        await Clock.Until(() => isOver, stop);
    }
}

using System.Collections.Concurrent;
using SkiaSharp;

namespace VEM.ContentBuilding;

/// <summary>The files that kits make from their recipes.</summary>
static class KitFiles
{
    /// <summary>Raise it when finished files are made differently from those of the kits.</summary>
    const int Version = 2;

    /// <summary>The prefix of the keys of built-in files.</summary>
    const string BuiltIn = "Resources/";

    public static IEnumerable<Source> Of(IEnumerable<IContentKit> kits, string contentFolder, ConcurrentQueue<string> problems)
    {
        foreach (IContentKit kit in kits)
        {
            ContentPiece[] pieces = [];
            try
            {
                pieces = [.. kit.Pieces(contentFolder)];
            }
            catch (Exception error)
            {
                problems.Enqueue($"{kit.GetType().Name}: {error.Message}");
            }
            foreach (ContentPiece piece in pieces)
                yield return new Source(
                    piece.Key.StartsWith(BuiltIn) ? piece.Key[BuiltIn.Length..] : piece.Key,
                    $"{Version} {piece.Fingerprint}",
                    () => Make(piece)
                );
        }
    }

    static FinishedFile Make(ContentPiece piece)
    {
        byte[] data = piece.Make();
        if (!piece.Key.EndsWith(".png"))
            return new FinishedFile(data);
        using SKImage image = SKImage.FromEncodedData(data);
        return FinishedFile.Picture(piece.Key, image, piece.PixelsPerUnit, isDense: piece.IsDense);
    }
}

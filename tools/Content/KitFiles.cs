using System.Collections.Concurrent;
using SkiaSharp;

namespace VEM.ContentBuilding;

/// <summary>The files that the kits make of their recipes.</summary>
static class KitFiles
{
    /// <summary>To be raised when the way changes in which a kit's file is turned into a finished one.</summary>
    const int Version = 1;

    /// <summary>So begin the keys of files that travel with the program.</summary>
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
        return FinishedFile.Picture(piece.Key, image, piece.PixelsPerUnit);
    }
}

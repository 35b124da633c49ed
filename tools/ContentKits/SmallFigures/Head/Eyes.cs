namespace VEM.ContentBuilding.SmallFigures;

/// <summary>Draws the eyes and brows of a small head. They are the portrait's, but taller.</summary>
sealed class Eyes(SmallFigure figure)
{
    const float Height = -31,
        Width = 0.47f,
        Tallness = 0.54f;

    readonly Draft portrait = figure.Portrait;

    public void Draw()
    {
        Draw("open", Figure.CalmSkin);
        Draw("closed", Figure.CalmSkin, Portraits.Eyes.Closed);
        Draw("happy", "face2");
        Draw("keen", "face8");
    }

    /// <param name="face">The portrait's expression.</param>
    /// <param name="eyes">What the eyes do; null for what they do in the expression.</param>
    void Draw(string name, string face, Portraits.Eyes? eyes = null)
    {
        Expression expression = Expression.All.First(one => one.Skin == face);
        figure.Draw("eyes", "head", sheet => sheet.Scaled(0, Height - portrait.Head.EyeY * Tallness, Width, Tallness, head =>
                {
                    foreach (int side in (int[])[-1, 1])
                        FaceArtist.Eye(head, portrait, side, default).Draw(eyes ?? expression.Left);
                    Brows.Draw(head, portrait, expression);
                }), name: name);
    }
}

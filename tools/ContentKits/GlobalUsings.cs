global using System.Text.Json;
global using System.Xml.Linq;
global using SkiaSharp;
global using VEM.ContentBuilding.Drawing;
global using VEM.ContentBuilding.Light;
global using VEM.ContentBuilding.Portraits;
global using VEM.ContentBuilding.Rig;

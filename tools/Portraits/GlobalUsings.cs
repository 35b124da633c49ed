global using VEM.ContentBuilding.Drawing;
global using VEM.ContentBuilding.Rig;
